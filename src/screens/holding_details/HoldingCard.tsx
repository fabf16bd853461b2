import { StyleSheet } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { useAmountText } from '../../core/utils/useAmountText';
import { Validator } from '../../core/utils/Validator';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, typography } from '../../theme';
import { Cell } from '../../theme/controls/Cell';
import { CellRow } from '../../theme/controls/CellRow';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { SheetCard } from './SheetCard';

/** A holding by its name and its three amounts. */
export function HoldingCard({ holding, gainLabel }: { holding: HoldingRow; gainLabel: string }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  return (
    <SheetCard title={t(i18Key.HOLDING_DETAILS)}>
      <Text style={[styles.name, { color: theme.fontColor }]}>{holding.ScriptName}</Text>
      <CellRow>
        <Cell labelLines={2} label={t(i18Key.INVESTED_VALUE)} value={amountText(holding.InvestedCapital)} />
        <Cell labelLines={2} label={t(i18Key.CURRENT_VALUE)} value={amountText(holding.CurrentValue)} />
        <Cell
          labelLines={2}
          label={t(gainLabel)}
          value={amountText(holding.NetPL)}
          color={Validator.checkValueSign(holding.NetPL) > 0 ? COLORS.PROFIT_COLOR : COLORS.LOSS_COLOR}
        />
      </CellRow>
    </SheetCard>
  );
}

const styles = StyleSheet.create({ name: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 } });
