/*
 * Shows a folio number on one line inside a bordered chip, which acts as a button that copies the
 * number only when `copies` is set.
 */
import { StyleSheet } from 'react-native';
import { copyText } from '../../core/utils/device';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Text } from './Text';
import { Touchable } from './Touchable';

type FolioChipProps = {
  /** Some come as numbers. */
  folio: string | number;
  /** A press copies the number. */
  copies?: boolean;
};

/** A folio's number in a frame of its own. */
export function FolioChip({ folio, copies = false }: FolioChipProps) {
  const { dark, brand } = useLook();
  // Without `copies` the chip is disabled and has no button role, so screen readers do not
  // announce an action that isn't there. `String` is needed because `folio` may be a number.
  return (
    <Touchable disabled={!copies} role={copies ? 'button' : 'none'} onPress={() => copyText(String(folio))} style={styles.chip}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, { color: dark ? COLORS.GRAY_2 : brand }]}>
        {folio}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    paddingHorizontal: Matrics.ms(8),
    paddingVertical: Matrics.ms(2),
    borderWidth: 1,
    borderColor: COLORS.GRAY_1,
    borderRadius: Matrics.ms(10),
  },
  text: { fontSize: typography.fontSizes.fs11 },
});
