import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CONST } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { RootView } from '../../theme/controls/RootView';
import { Text } from '../../theme/controls/Text';

/** A wait this short is not worth a wheel. */
const PATIENCE = 300;

/** Stands in for a screen while its code loads, and when it can't be loaded. */
export function ScreenLoading({ failed = false, onRetry }: { failed?: boolean; onRetry?: () => void }) {
  const [slow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <RootView>
      <View style={styles.centre}>
        {failed ? (
          <>
            <Text>{CONST.INTERNET_CONNECTION_ERROR}</Text>
            <CustomButton label="Try again" onPress={onRetry} />
          </>
        ) : (
          slow && <ActivityIndicator />
        )}
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
