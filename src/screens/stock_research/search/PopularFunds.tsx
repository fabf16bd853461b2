import { StyleSheet } from 'react-native';
import { CONST, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { PriceChange } from '../../../theme/controls/PriceChange';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { SampleCard } from './SampleCard';

/** A fund that many buy. */
export function PopularFunds() {
  const { theme } = useLook();
  return (
    <SampleCard style={styles.tile}>
      <Icon source={IMAGES.QUANT} size={Matrics.ms(40)} />
      <Text numberOfLines={3} style={[styles.name, { color: theme.investmentTitle }]}>
        Quarry Small Cap Fund Growth Plan
      </Text>
      <Text style={[styles.price, { color: theme.fontColor }]}>{`${CONST.RUPEE}100.8`}</Text>
      <PriceChange change={2.28} text="2.28%" />
    </SampleCard>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  tile: { justifyContent: 'space-between', width: Matrics.ms(140), height: Matrics.ms(150) },
  name: { fontSize: fontSizes.fs12 },
  price: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
});
