import { StyleSheet, View } from 'react-native';
import { Matrics } from '../../theme';
import { BackButton } from '../../theme/controls/BackButton';
import { RootView } from '../../theme/controls/RootView';
import { Trouble } from '../../theme/controls/Trouble';
import { useLook } from '../../theme/useLook';
import { goBack, navigationRef } from './Navigation';

/** Stands in for a whole screen that can't be shown: what is wrong, another try, and the way back. */
export function ScreenTrouble({ text, retry }: { text?: string; retry: () => void }) {
  const { theme } = useLook();
  return (
    <RootView>
      {navigationRef.isReady() && navigationRef.canGoBack() && (
        <View style={styles.head}>
          <BackButton tint={theme.fontColor} onPress={goBack} />
        </View>
      )}
      <Trouble text={text} retry={retry} style={styles.whole} />
    </RootView>
  );
}

const styles = StyleSheet.create({ head: { padding: Matrics.ms(20) }, whole: { flex: 1 } });
