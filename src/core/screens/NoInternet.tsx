import NetInfo from '@react-native-community/netinfo';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IMAGES, Matrics } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { isOnline } from '../../theme/InternetCheck';
import { useLook } from '../../theme/useLook';
import { updates } from '../platform/updates';
import { useStoredLogo } from './useStoredLogo';

/** Covers the app while the device has no connection, and starts it anew when the connection is back. */
export function NoInternet() {
  const { theme } = useLook();
  const logo = useStoredLogo();
  const colour = { color: theme.amtTextStyles };
  if (useConnection()) return null;

  return (
    <View style={[styles.cover, { backgroundColor: theme.backgroundColor }]}>
      <Image source={{ uri: logo || undefined }} resizeMode="contain" style={styles.logo} />
      <View style={styles.middle}>
        <Icon source={IMAGES.NO_INTERNET} size={Matrics.ms(100)} tint={theme.amtTextStyles} />
        <Text style={[styles.title, colour]}>Whoops</Text>
      </View>
      <Text style={[styles.text, colour]}>{'No internet connection found,\nPlease check your internet connection and try again.'}</Text>
    </View>
  );
}

/** True until the device says otherwise, null while it can't tell. */
function useConnection() {
  const [connected, setConnected] = useState<boolean | null>(true);
  const last = useRef<boolean | null>(true);
  const restarting = useRef(false);

  useEffect(
    () =>
      NetInfo.addEventListener(state => {
        if (restarting.current) return;
        const isConnected = isOnline(state);
        if (last.current === false && isConnected) {
          restarting.current = true;
          updates.restart().catch(() => setConnected(true));
          return;
        }
        last.current = isConnected;
        setConnected(isConnected);
      }),
    [],
  );
  return connected;
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  logo: { width: Matrics.ms(136), height: Matrics.ms(37) },
  middle: { alignItems: 'center' },
  title: { fontSize: Matrics.ms(20), fontWeight: '700' },
  text: { fontSize: Matrics.ms(17), fontWeight: '500', textAlign: 'center' },
});
