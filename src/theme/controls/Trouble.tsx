import { useLayoutEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../metrics';
import { toasts } from '../toasts';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Text } from './Text';
import { TryAgain } from './TryAgain';

type TroubleProps = {
  /** Why it is not there. */
  text?: string;
  retry?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands in the place of what could not be loaded, and asks for it again. */
export function Trouble({ text, retry, style }: TroubleProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const sentence = text || t(i18Key.ERROR_MSG);
  // Before anybody has seen the toast that a failed load brings.
  useLayoutEffect(() => toasts.drop(sentence), [sentence]);
  return (
    <View style={[styles.box, style]}>
      <Text role="status" style={[styles.text, { color: theme.fontColor }]}>
        {sentence}
      </Text>
      <TryAgain retry={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Matrics.ms(20),
    paddingVertical: Matrics.ms(40),
    paddingHorizontal: Matrics.ms(20),
  },
  text: { textAlign: 'center', fontSize: typography.fontSizes.fs14 },
});
