import type { Id } from '../../core/api/endpoint';
import type { ClientGoalRow } from '../../core/api/families/orders';
import { i18Key, useTranslation } from '../../i18n';
import { DropdownField } from '../../theme/controls/DropdownField';
import { NamedValue } from '../../theme/controls/NamedValue';

type PortfolioFieldProps = { portfolios: readonly ClientGoalRow[]; portfolioId?: Id; onChoose: (portfolioId: Id) => void };

/** The portfolio that an order goes into: a choice, if there is one. A client without any has no such line. */
export function PortfolioField({ portfolios, portfolioId, onChoose }: PortfolioFieldProps) {
  const { t } = useTranslation();
  if (portfolios.length > 1) {
    return (
      <DropdownField
        label={t(i18Key.SELECT_PORTFOLIO)}
        placeholder={t(i18Key.SELECT_PORTFOLIO)}
        dropdownData={portfolios}
        labelField="GoalName"
        valueField="ID"
        selectedValue={portfolioId}
        onSelecteValue={onChoose}
        maxHeight={200}
      />
    );
  }
  return portfolios.length ? <NamedValue name={t(i18Key.PORTFOLIO)} value={portfolios[0].GoalName} /> : null;
}
