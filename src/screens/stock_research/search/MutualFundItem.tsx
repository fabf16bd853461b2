import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { SampleCard } from './SampleCard';

const rupees = (amount: number) => CONST.RUPEE + amount;

/** A fund with what it has returned, and the way into it. */
export function MutualFundItem({ onInvest }: { onInvest?: () => void }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const line = { borderColor: theme.overlay_dark_1 };
  return (
    <SampleCard style={styles.card}>
      <View style={[styles.band, styles.closed, line]}>
        <Icon source={IMAGES.MUTUAL_FUND_ICON} size={Matrics.ms(40)} />
        <View style={styles.names}>
          <Text style={[styles.name, { color: theme.investmentTitle }]}>HARBOUR LIQUID FUND</Text>
          <Text style={[styles.small, { color: theme.percentageText }]}>HBLQ-GR-100241</Text>
          <Text style={[styles.small, styles.risk]}>{t(i18Key.VERY_HIGH_RISK)}</Text>
        </View>
        <View style={[styles.rating, { backgroundColor: theme.dateBG }]}>
          <Icon source={IMAGES.STAR} size={Matrics.ms(12)} />
          <Text style={[styles.small, { color: theme.fontColor }]}>4.5</Text>
        </View>
      </View>
      <View style={[styles.closed, line]}>
        <CellRow>
          <Cell label={t(i18Key.NAV)} value={rupees(3532.85)} />
          <Cell
            label={t(i18Key.ONE_YEAR_RETURN)}
            icon={<Icon source={IMAGES.POLYGON} size={Matrics.ms(8)} />}
            value="125.1%"
            color={COLORS.PROFIT_COLOR}
          />
          <Cell label={t(i18Key.FUND_SIZE)} value={rupees(250000)} />
        </CellRow>
      </View>
      <View style={styles.band}>
        <View style={styles.names}>
          <Text style={[styles.small, { color: theme.percentageText }]}>{t(i18Key.MONTHLY)}</Text>
          <Text style={[styles.instalment, { color: theme.fontColor }]}>{rupees(249)}</Text>
        </View>
        <Button
          label={t(i18Key.INVEST_NOW)}
          disabled={!onInvest}
          onPress={onInvest}
          customStyle={[styles.button, !onInvest && styles.pale]}
          labelStyles={styles.small}
        />
      </View>
    </SampleCard>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(10) },
  band: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  closed: { paddingBottom: Matrics.ms(10), borderBottomWidth: 1 },
  names: { flex: 1, gap: Matrics.ms(2) },
  name: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  small: { fontSize: fontSizes.fs11 },
  risk: { color: COLORS.LIGHT_RED },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Matrics.ms(4),
    paddingHorizontal: Matrics.ms(8),
    paddingVertical: Matrics.ms(3),
    borderRadius: Matrics.ms(10),
  },
  instalment: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs20 },
  button: { width: Matrics.ms(120), height: Matrics.ms(35) },
  pale: { opacity: 0.4 },
});
