import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { typography } from '../../../theme';
import { News } from '../../../theme/controls/News';
import { useLook } from '../../../theme/useLook';
import { Card } from './Card';
import { CFDButton } from './CFDButton';

/** Something that the page needs did not arrive. */
export function LoadTrouble({ onRetry }: { onRetry: () => void }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <Card>
      <News style={[styles.text, { color: theme.fontColor }]}>{t(i18Key.SOMETHING_WENT_WRONG)}</News>
      <CFDButton txt="Try again" onPress={onRetry} />
    </Card>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', fontSize: typography.fontSizes.fs14 } });
