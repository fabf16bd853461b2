import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

export type PushMessage = { title?: string | null; body?: string | null; data?: Record<string, unknown> };

const CHANNEL = 'default';

const isPushed = ({ request }: Notifications.Notification) => (request.trigger as { type?: string } | null)?.type === 'push';

// While the app is open, the system shows nothing by itself: the app shows each message as a notice of its own.
Notifications.setNotificationHandler({
  handleNotification: async notification => {
    const isOwn = !isPushed(notification);
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
  },
});

const isPress = (response: Notifications.NotificationResponse | null) =>
  response?.actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER;

/** Push messages and local notices. Each `on...` gives the function that ends the listening. */
export const push = {
  async requestPermission() {
    await Notifications.requestPermissionsAsync();
  },
  /** The address of this device for the back end's messages. */
  token: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  /** Takes the messages of the client who leaves off the screen; the next ones don't come to this device any more. */
  async forget() {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.unregisterForNotificationsAsync();
  },
  /** A message that arrives while the app is open. */
  onMessage(listener: (message: PushMessage) => void) {
    const subscription = Notifications.addNotificationReceivedListener(notification => {
      if (isPushed(notification)) listener(notification.request.content);
    });
    return () => subscription.remove();
  },
  async display({ title, body, data }: PushMessage) {
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: 'Default Channel',
      importance: Notifications.AndroidImportance.DEFAULT,
    });
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data },
      trigger: Platform.OS === 'android' ? { channelId: CHANNEL } : null,
    });
  },
  /** The client pressed a notification, with the app open or in the background. */
  onPress(listener: () => void) {
    const subscription = Notifications.addNotificationResponseReceivedListener(response => {
      if (isPress(response)) listener();
    });
    return () => subscription.remove();
  },
  /** Whether a notification started the app. True once at most. */
  async startedByPress() {
    const response = Notifications.getLastNotificationResponse();
    if (response) Notifications.clearLastNotificationResponse();
    return isPress(response);
  },
};
