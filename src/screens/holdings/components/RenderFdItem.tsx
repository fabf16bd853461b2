import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation/Navigation';
import { useAmountText } from '../../../core/utils/useAmountText';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { FundLogo } from '../../../theme/controls/FundLogo';
import { AssetCard } from './AssetCard';
import type { HoldingCardProps } from './MyStockItem';

/** One holding that bears interest until a day. */
export const RenderFdItem = memo(function RenderFdItem({ item, details, height }: HoldingCardProps) {
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  const plainText = useAmountText({ exact: true, sign: '' });
  return (
    <AssetCard
      name={item.ScriptName}
      logo={<FundLogo code={item.Code} size={Matrics.ms(30)} />}
      height={height}
      onPress={() => navigate(details, { DATA: item })}>
      <View style={styles.rows}>
        <CellRow>
          <Cell label={t(i18Key.INVESTED)} value={amountText(item.InvestedCapital)} />
          <Cell label={t(i18Key.CURRENT_LABEL)} value={amountText(item.CurrentValue)} />
          <Cell label={t(i18Key.ONLY_GAIN_LOSS)} value={plainText(item.NetPL)} />
        </CellRow>
        <CellRow>
          <Cell label={t(i18Key.INTEREST_RATE)} value={`${item.CurrentRate ?? ''}%`} />
          <Cell label={t(i18Key.MATURITY_DATE)} value={Validator.momentFormat(item.MaturityDate)} />
          <Cell label={t(i18Key.MATURITY_VALUE)} value={plainText(item.MaturityValue)} />
        </CellRow>
      </View>
    </AssetCard>
  );
});

const styles = StyleSheet.create({ rows: { gap: Matrics.ms(12), paddingBottom: Matrics.ms(12), pointerEvents: 'none' } });
