import { StyleSheet, View } from 'react-native';
import { navigate } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { termsAsked } from './termsAsked';

type CheckTermsViewProps = { isTerms: boolean; onPressTerms: (update: (isAccepted: boolean) => boolean) => void };

/** The client's consent to the terms of orders, where the distributor asks for it. */
export function CheckTermsView({ isTerms, onPressTerms }: CheckTermsViewProps) {
  const { theme, brand } = useLook();
  const isAsked = useSelector(termsAsked);
  if (!isAsked) return null;
  return (
    <View style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={isTerms}
        label="I accept the terms and conditions"
        onPress={() => onPressTerms(isAccepted => !isAccepted)}
        style={styles.tick}>
        <Icon source={isTerms ? IMAGES.CHECKED_BOX : IMAGES.UN_CHECKED} tint={brand} />
      </Touchable>
      <Text style={[styles.text, { color: theme.fontColor }]}>
        {'I accept the '}
        <Text role="link" onPress={() => navigate('OrderTerms')} style={[styles.text, styles.link, { color: brand }]}>
          terms and conditions
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tick: { padding: Matrics.ms(8) },
  text: { flexShrink: 1, fontFamily: typography.fontFamily.GoogleSans.Regular, fontSize: typography.fontSizes.fs12 },
  link: { textDecorationLine: 'underline' },
});
