import { ScrollView } from 'react-native';
import { pop } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';
import { LogoCard } from './LogoCard';
import { TRANSACTION_FACTS, type Transaction } from './transactionFacts';

type TransactionDetailsProps = { route: { name: keyof typeof TRANSACTION_FACTS; params?: Transaction } };

/** One transaction of a managed portfolio or a deposit; the route says of which. */
export function TransactionDetails({ route: { name, params: transaction = {} } }: TransactionDetailsProps) {
  const { t } = useTranslation();
  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView>
        <LogoCard logo={transaction.Logo} name={transaction.InvestmentName} {...TRANSACTION_FACTS[name](transaction, t(i18Key.YEARS))} />
      </ScrollView>
    </RootView>
  );
}
