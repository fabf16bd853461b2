import type { Id } from '../../core/api/endpoint';
import { i18Key, useTranslation } from '../../i18n';
import { DropdownField } from '../../theme/controls/DropdownField';
import type { BankOption } from './bankOption';

type BankFieldProps = { banks: readonly BankOption[]; bankId?: Id; onChoose: (bankId: Id) => void };

/** The choice of a bank account. Its number stands behind a name that may be long, and has a second line. */
export function BankField({ banks, bankId, onChoose }: BankFieldProps) {
  const { t } = useTranslation();
  return (
    <DropdownField
      label={t(i18Key.BANK)}
      lines={2}
      placeholder={t(i18Key.SELECT_BANK_PLACEHOLDER)}
      dropdownData={banks}
      selectedValue={bankId}
      onSelecteValue={onChoose}
    />
  );
}
