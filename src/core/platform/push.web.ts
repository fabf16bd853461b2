import { settings } from '../settings';
import { generateUUID } from '../utils/uuid';

export type PushMessage = { title?: string | null; body?: string | null; data?: Record<string, unknown> };

const TOKEN = 'push_token';
const SHOWN_FOR = 6000;
const presses = new Set<() => void>();

function press() {
  window.focus();
  presses.forEach(listener => listener());
}

/** A notice on the page itself, for a browser that may not show its own. */
function showOnPage(title: string, body: string) {
  const notice = document.createElement('button');
  notice.setAttribute('role', 'alert');
  notice.style.cssText =
    'position:fixed;z-index:1000;top:12px;left:50%;transform:translateX(-50%);width:min(360px,92vw);padding:12px 16px;border:0;' +
    'border-radius:12px;background:#fff;color:#222;text-align:left;font:14px/1.4 OpenSans-Regular,sans-serif;' +
    'box-shadow:0 4px 20px rgba(0,0,0,.25);cursor:pointer';
  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('div');
  text.textContent = body;
  notice.append(heading, text);
  notice.onclick = () => {
    notice.remove();
    press();
  };
  document.body.append(notice);
  setTimeout(() => notice.remove(), SHOWN_FOR);
}

/** Push messages and local notices. Each `on...` gives the function that ends the listening. */
export const push = {
  /** Doesn't wait: a client may leave the browser's question open for good. */
  async requestPermission() {
    if ('Notification' in window && Notification.permission === 'default') void Notification.requestPermission();
  },
  /** The address of this browser for the back end's messages. */
  async token() {
    const token = localStorage.getItem(TOKEN) ?? generateUUID();
    localStorage.setItem(TOKEN, token);
    return token;
  },
  /** The next client gets an address of his own. */
  forget: async () => localStorage.removeItem(TOKEN),
  /** The sample back end sends its messages as a stream of events. */
  onMessage(listener: (message: PushMessage) => void) {
    const events = new EventSource(`${settings.api}events`);
    events.onmessage = ({ data }) => listener(JSON.parse(data));
    return () => events.close();
  },
  async display({ title, body, data }: PushMessage) {
    if ('Notification' in window && Notification.permission === 'granted') {
      const notification = new Notification(title ?? '', { body: body ?? '', data });
      notification.onclick = () => {
        notification.close();
        press();
      };
    } else showOnPage(title ?? '', body ?? '');
  },
  /** The client pressed a notice. */
  onPress(listener: () => void) {
    presses.add(listener);
    return () => void presses.delete(listener);
  },
  /** No notice outlives its page. */
  startedByPress: async () => false,
};
