import { hideAsync, setOptions } from 'expo-splash-screen';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { useAsk } from '../core/store/useAsk';
import { setCurrentLanguage } from '../core/utils/device';
import { nextTurn } from '../core/utils/nextTurn';
import { Matrics } from '../theme';
import { RootView } from '../theme/controls/RootView';
import { resume } from './resume';
import { useSiteLogo } from './useSiteLogo';

setOptions({ fade: true });

/** The system's launch screen covers it until the session of the last run is sorted out. */
export function Splash() {
  const ask = useAsk();
  const logo = useSiteLogo();

  useEffect(() => {
    async function start() {
      try {
        await resume(ask);
      } finally {
        await nextTurn();
        hideAsync().catch(() => {});
        Navigation.reset(0, [{ name: 'Login', params: {} }]);
      }
    }
    setCurrentLanguage();
    start();
  }, []);

  return (
    <RootView>
      <View style={styles.centre}>{logo && <Image source={logo} resizeMode="contain" style={styles.logo} />}</View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: Matrics.ms(250), height: Matrics.ms(100) },
});
