import { formatValue } from '../../../core/utils/numbers';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { NamedValue } from '../../../theme/controls/NamedValue';
import type { BuyMFInfo } from '../openOrder';

/** How much there is to sell. */
export function HeldAmount({ CurrentValue = 0, CurrentUnits = 0 }: BuyMFInfo) {
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  return (
    <>
      <NamedValue name={t(i18Key.CURRENT_VALUE)} value={amountText(CurrentValue)} />
      <NamedValue name={t(i18Key.UNIT)} value={formatValue(CurrentUnits)} />
    </>
  );
}
