import { useEffect, useState } from 'react';
import { ActivityIndicator, AppState, StyleSheet, View } from 'react-native';
import { navigationRef } from '../core/navigation/Navigation';
import { updates } from '../core/platform/updates';
import { callsUnderWay } from '../core/store/callWorkflows';
import { COLORS, Matrics, typography } from '../theme';
import { openLayers } from '../theme/controls/openLayers';
import { Text } from '../theme/controls/Text';

const RESTART_DELAY = 300;

/**
 * Keeps the app's own code current: each time the app comes to the front it loads a newer version, if there is one. It starts
 * anew with it where nothing is lost. Elsewhere the version counts from the next start: clients leave the app to approve a
 * payment or to read a code, and come back to go on.
 */
export function UpdateOverlay() {
  const progress = useUpdate();
  if (progress === null) return null;
  return (
    <View style={styles.overlay}>
      <ActivityIndicator size="large" color={COLORS.BLACK} />
      <Text style={styles.message}>We are improving your experience by upgrading the app</Text>
      <Text style={styles.progress}>{progress}%</Text>
    </View>
  );
}

/** On the sign-in page, or on a tab, with nothing above it and nothing on its way. */
function canRestart() {
  if (openLayers || callsUnderWay) return false;
  const [page, above] = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  return !above && ['Login', 'Dashboard'].includes(page?.name);
}

/** The percentage that has arrived while an update loads, else null. */
function useUpdate() {
  const [progress, setProgress] = useState(0);
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    let isRunning = false;
    async function update() {
      if (isRunning) return;
      isRunning = true;
      try {
        if (!(await updates.isAvailable())) return;
        const restarts = canRestart();
        setShown(restarts);
        await updates.download(share => setProgress(Math.round(share * 100)));
        if (restarts) setTimeout(() => canRestart() && updates.restart(), RESTART_DELAY);
      } catch {
        // The app goes on with the code it has; the next time it comes to the front it tries again.
      } finally {
        isRunning = false;
        setShown(false);
      }
    }
    const subscription = AppState.addEventListener('change', state => void (state === 'active' && update()));
    return () => subscription.remove();
  }, []);

  return isShown ? progress : null;
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Matrics.ms(20),
    backgroundColor: COLORS.WHITE,
  },
  message: {
    marginVertical: Matrics.ms(20),
    textAlign: 'center',
    color: COLORS.BLACK,
    fontSize: typography.fontSizes.fs18,
    fontFamily: typography.fontFamily.GoogleSans.Bold,
  },
  progress: {
    marginTop: Matrics.ms(8),
    color: COLORS.BLACK,
    fontSize: typography.fontSizes.fs30,
    fontFamily: typography.fontFamily.GoogleSans.Bold,
  },
});
