/*
 * Shows the bank account, the mandate and the expected buy date of a switch into another fund
 * house. The account in the row's entry decides which mandates are asked for. Both choices are
 * written back through the row's change, so the component keeps no state of its own.
 */
import dayjs from 'dayjs';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../../i18n';
import { siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { NamedValue } from '../../../theme/controls/NamedValue';
import { mandateOptions } from '../../mf_orders/useMandates';
import { Choice } from '../Choice';
import { expectedDate } from '../expectedDate';
import type { FolioOrder, OwnRow } from '../useFolioOrder';
import type { Switching } from './switching';

type PurchaseFieldsProps = { row: OwnRow<Switching>; order: FolioOrder<Switching> };

/** Between two fund houses the money passes through the client's bank account, and a mandate pays it on. */
export function PurchaseFields({ row: { folio, entry, change }, order: { clientId, params, banks } }: PurchaseFieldsProps) {
  const { t } = useTranslation();
  const siteId = useSelector(siteIdOf) ?? '';
  const { isChosen, bankId, mandateId } = entry;
  // Without a chosen row and a bank account no request is built. The mandates belong to one
  // account, so another bankId brings another list. That is why choosing an account below also
  // sets mandateId to undefined; otherwise the entry would keep a mandate from the former
  // account's list.
  const { answer } = useLookUp(
    isChosen && bankId ? invest.getSwitchMendateListRequest({ siteId, clientId, bankId, exchangeId: params.exchangeId }) : undefined,
  );

  return (
    <>
      <Choice
        label={t(i18Key.SELL_BANK)}
        lines={2}
        missing={t(i18Key.PLEASE_SELECT_SELL_BANK)}
        disabled={!isChosen}
        dropdownData={banks.banks}
        selectedValue={bankId}
        onSelecteValue={chosen => change({ bankId: chosen, mandateId: undefined })}
      />
      <Choice
        label={t(i18Key.MANDATE)}
        lines={2}
        missing={t(i18Key.SELECT_MANDATE_FIRST)}
        disabled={!isChosen}
        dropdownData={mandateOptions(answer)}
        selectedValue={mandateId}
        onSelecteValue={chosen => change({ mandateId: chosen })}
      />
      <NamedValue name={t(i18Key.EXPECTED_BUY_DATE)} value={expectedDate(folio.Days, dayjs())} />
    </>
  );
}
