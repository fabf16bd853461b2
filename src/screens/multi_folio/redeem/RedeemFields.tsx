/*
 * Fills the details of one folio to be redeemed. Edits go out through `change`; the entry that
 * comes back is checked, and entry and fault together decide what `useSummary` can report.
 */
import type { Id } from '../../../core/api/endpoint';
import { i18Key, useTranslation } from '../../../i18n';
import { CONST } from '../../../theme/constants';
import { NamedValue } from '../../../theme/controls/NamedValue';
import type { BankOption } from '../../mf_orders/bankOption';
import { Choice } from '../Choice';
import { expectedDate, orderDay } from '../expectedDate';
import { HeldUnits } from '../HeldUnits';
import { PartFields } from '../PartFields';
import type { OwnRow } from '../useFolioOrder';
import { useSummary } from '../useSummary';
import { redeemFault } from './redeemFault';
import type { Redemption } from './redemption';

type RedeemFieldsProps = { row: OwnRow<Redemption>; clientId: Id; banks: readonly BankOption[] };

/** How much of a folio is redeemed, what that brings, and where and when the money arrives. */
export function RedeemFields({ row, clientId, banks }: RedeemFieldsProps) {
  const { t } = useTranslation();
  const { folio, entry, change } = row;
  const { left, bankId, isChosen = false } = entry;
  // Judged by what stood in the field when it was last left, not by what is being typed, so no
  // fault flashes up halfway through a number. Choosing another count clears `left` and the fault
  // with it.
  const fault = left === undefined ? undefined : redeemFault(folio, { ...entry, text: left });
  // Needs the fault from the line above, as a part that fails its check has no figures to ask for.
  const figure = useSummary(clientId, folio, entry, fault);

  // The pattern matches the empty place before a leading digit, so the rupee sign is added to
  // "500" but not to a placeholder such as "-". The payment date counts from `orderDay()`, hence
  // from tomorrow once the cut-off has passed.
  return (
    <>
      <HeldUnits folio={folio} />
      <PartFields row={row} title={t(i18Key.REDEEMPTION_OPTION)} missing={t(i18Key.REQUIRED)} fault={fault} />
      <NamedValue name={t(i18Key.REDEEMABLE_AMOUNT)} value={figure('Amount').replace(/^(?=\d)/, CONST.RUPEE)} />
      <NamedValue name={t(i18Key.EXIT_LOAD)} value={figure('ExitLoad')} />
      <NamedValue name={t(i18Key.ONLY_GAIN_LOSS)} value={`${figure('GainLT')} | ${figure('LossST')}`} />
      <NamedValue name={t(i18Key.TAX_LT_ST)} value={`${figure('TaxLT')} | ${figure('TaxST')}`} />
      <Choice
        label={t(i18Key.REDEEMPTION_BANK)}
        lines={2}
        missing={t(i18Key.REQUIRED)}
        disabled={!isChosen}
        dropdownData={banks}
        selectedValue={bankId}
        onSelecteValue={chosen => change({ bankId: chosen })}
      />
      <NamedValue name={t(i18Key.EXPECTED_PAYMENT_DATE)} value={expectedDate(folio.Days, orderDay())} />
    </>
  );
}
