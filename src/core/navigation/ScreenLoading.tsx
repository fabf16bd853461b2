import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CONST, IMAGES, Matrics, typography } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { IconButton } from '../../theme/controls/IconButton';
import { RootView } from '../../theme/controls/RootView';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { goBack, navigationRef } from './Navigation';

/** A wait this short is not worth a wheel. */
const PATIENCE = 300;

/** Stands in for a screen while its code loads, and when it can't be loaded. */
export function ScreenLoading({ failed = false, onRetry }: { failed?: boolean; onRetry?: () => void }) {
  const { theme, brand, accent } = useLook();
  const [slow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  if (!failed) return <RootView>{slow && <ActivityIndicator color={accent} style={styles.centre} />}</RootView>;
  return (
    <RootView>
      {navigationRef.isReady() && navigationRef.canGoBack() && (
        <IconButton label="Back" source={IMAGES.BACK} size={Matrics.ms(19)} tint={theme.fontColor} onPress={goBack} buttonStyle={styles.back} />
      )}
      <View style={styles.centre}>
        <Text style={[styles.message, { color: theme.fontColor }]}>{CONST.INTERNET_CONNECTION_ERROR}</Text>
        <CustomButton label="Try again" onPress={onRetry} customStyle={{ backgroundColor: brand }} />
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', margin: Matrics.ms(12) },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(20) },
  message: { fontSize: typography.fontSizes.fs16 },
});
