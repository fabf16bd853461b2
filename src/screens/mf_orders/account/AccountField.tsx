import { i18Key, useTranslation } from '../../../i18n';
import type { UCCOption } from './accounts';
import { UCCandARN } from './UCCandARN';
import { UCCDropdown } from './UCCDropdown';

type AccountFieldProps = { accounts: readonly UCCOption[]; account?: UCCOption; onChoose: (account: UCCOption) => void };

/** The trading account of an order: a choice, if there is one. */
export function AccountField({ accounts, account, onChoose }: AccountFieldProps) {
  const { t } = useTranslation();
  if (!accounts.length) return null;
  if (accounts.length === 1) return <UCCandARN clientTradingData={accounts} />;
  return (
    <UCCDropdown
      label={t(i18Key.UCC_ACC_NO)}
      placeholder={t(i18Key.SELECT_UCC_NO)}
      dropdownData={accounts}
      selectedValue={account?.value}
      onSelectItem={onChoose}
      maxHeight={200}
    />
  );
}
