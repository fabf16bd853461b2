import { StyleSheet } from 'react-native';
import { IMAGES, Matrics } from '../../theme';
import { IconButton } from '../../theme/controls/IconButton';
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
        <IconButton label="Back" source={IMAGES.BACK} size={Matrics.ms(19)} tint={theme.fontColor} onPress={goBack} buttonStyle={styles.back} />
      )}
      <Trouble text={text} retry={retry} style={styles.whole} />
    </RootView>
  );
}

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start', margin: Matrics.ms(12) }, whole: { flex: 1 } });
