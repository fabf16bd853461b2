/*
 * Lets the client fill in one row of a switch. The choices build on each other: the option and the
 * house make the list of schemes, and the limits of the chosen scheme enter into the fault, which
 * goes to the amount fields and to the summary alike. Values are read from the row's entry and
 * written back through change, apart from the scheme, which goes through onChooseTarget so that
 * the caller can fetch its limits.
 */
import type { Id } from '../../../core/api/endpoint';
import type { FundHouseRow } from '../../../core/api/families/products';
import { rowsOf } from '../../../core/store/fields';
import { useLookUp } from '../../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../../i18n';
import { Loader } from '../../../theme/controls/Loader';
import { getTargets } from '../../mf_orders/sale/getTargets';
import { SCHEME_OPTIONS } from '../../mf_orders/schemeOptions';
import { Choice } from '../Choice';
import { HeldUnits } from '../HeldUnits';
import { PartFields } from '../PartFields';
import type { FolioOrder, OwnRow } from '../useFolioOrder';
import { useSummary } from '../useSummary';
import { PurchaseFields } from './PurchaseFields';
import { SummaryTip } from './SummaryTip';
import { switchFault } from './switchFault';
import { NO_TARGET, type Switching } from './switching';

/** The client's folios with another fund house are not known here. */
const FOLIOS = [{ label: 'New Folio', value: 'New Folio' }];

type SwitchFieldsProps = {
  row: OwnRow<Switching>;
  order: FolioOrder<Switching>;
  /** The fund houses to go to, when the units leave theirs. */
  houses?: readonly FundHouseRow[];
  onChooseTarget: (targetId: Id) => void;
};

/** How much of a folio is switched, and to which scheme. Each folio has a list of schemes of its own. */
export function SwitchFields({ row, order, houses, onChooseTarget }: SwitchFieldsProps) {
  const { t } = useTranslation();
  const { folio, entry, change } = row;
  const { exchangeId, schemePlanId = null } = order.params;
  // Until a house is chosen, houseId is 0, and that 0 is what getTargets receives as amc when the
  // units leave.
  const { option, houseId = 0, left } = entry;
  const disabled = !entry.isChosen;
  // Judged is the text in left, not the one in text: with left at "500" and text at "5000", 500 is
  // checked. While left is undefined no fault is shown. The check on submit goes by text instead.
  const fault = left === undefined ? undefined : switchFault(folio, { ...entry, text: left }, entry.limits);
  const figure = useSummary(order.clientId, folio, entry, fault);
  // A row that is not chosen asks for no schemes. Within the house the folio's own ID is the amc,
  // otherwise the chosen house is. Another option or house gives another list, so both choices
  // below also spread NO_TARGET; without it the entry would keep a scheme of the former list
  // together with its limits.
  const targets = useLookUp(
    disabled ? undefined : getTargets({ amc: houses ? houseId : (folio.ID as Id), plan: schemePlanId, option, exchangeId }),
  );

  // The held units appear once in either way: at the top when the units stay, and after the target
  // folio when they leave.
  return (
    <>
      {!houses && <HeldUnits folio={folio} />}
      <Choice
        label={t(i18Key.OPTIONS)}
        disabled={disabled}
        dropdownData={SCHEME_OPTIONS.map(value => ({ label: t(value.label), value }))}
        selectedValue={option}
        onSelecteValue={chosen => change({ option: chosen, ...NO_TARGET })}
      />
      {houses && (
        <Choice
          label={t(i18Key.TO_AMC)}
          disabled={disabled}
          dropdownData={houses}
          labelField="Name"
          valueField="ID"
          selectedValue={houseId}
          onSelecteValue={chosen => change({ houseId: chosen, ...NO_TARGET })}
        />
      )}
      <Choice
        label={t(houses ? i18Key.SCHEME_NAME : i18Key.TO_SCHEME)}
        missing={t(i18Key.SELECT_SCHEME)}
        disabled={disabled}
        search
        searchPlaceholder={t(i18Key.SEARCH_PRODUCT)}
        dropdownData={rowsOf(targets.answer?.ProductList)}
        labelField="Name"
        valueField="ID"
        selectedValue={entry.targetId}
        onSelecteValue={onChooseTarget}
      />
      {houses && (
        <>
          <Choice
            label={t(i18Key.FOLIO)}
            missing={t(i18Key.PLEASE_SELECT_PORTFOLIO)}
            disabled={disabled}
            dropdownData={FOLIOS}
            selectedValue={entry.targetFolio}
            onSelecteValue={targetFolio => change({ targetFolio })}
          />
          <HeldUnits folio={folio} />
        </>
      )}
      <PartFields row={row} title={t(i18Key.SWITCH_OPTION)} missing={t(i18Key.SELECT_SWITCH_OPTION)} fault={fault} />
      {houses && <PurchaseFields row={row} order={order} />}
      <SummaryTip figure={figure} disabled={disabled} />
      <Loader visible={targets.loading} />
    </>
  );
}
