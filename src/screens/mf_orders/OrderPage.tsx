import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Navigation, pop } from '../../core/navigation/Navigation';
import { together, type Wait } from '../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { FormScroll } from '../../theme/controls/FormScroll';
import { RootView } from '../../theme/controls/RootView';
import { SchemeTitle } from '../../theme/controls/SchemeTitle';
import { TryAgain } from '../../theme/controls/TryAgain';
import { useLook } from '../../theme/useLook';
import { AccountField } from './account/AccountField';
import { HoldingDetails } from './account/HoldingDetails';
import { WhoseOrder } from './account/WhoseOrder';
import { CheckTermsView } from './CheckTermsView';
import { CutoffTimingsButton } from './CutoffTimingsButton';
import { FolioDropdown } from './FolioDropdown';
import { FolioNumber } from './FolioNumber';
import { OrderEnd } from './OrderEnd';
import { PortfolioField } from './PortfolioField';
import type { OrderForm } from './useOrderForm';

type OrderPageProps = {
  title: string;
  order: OrderForm;
  /** What only this kind of order has to know. */
  waits: readonly Wait[];
  onPlaceOrder: () => void;
  /** What only this kind of order asks for. */
  children: ReactNode;
};

/** The form of an order for one scheme, up to the message that it is placed. */
export function OrderPage({ title, order, waits, onPlaceOrder, children }: OrderPageProps) {
  const { scheme, form, change, portfolios, folios, accounts } = order;
  const { brand } = useLook();
  const { t } = useTranslation();
  const { loading, retry } = together([...order.waits, ...waits]);

  return (
    <RootView loading={order.isPlacing || loading}>
      <DefaultHeader label={title} handleBack={() => pop()} />
      <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.form}>
        <SchemeTitle selectable code={scheme.scriptImage} name={scheme.Name ?? ''} />
        <WhoseOrder clientId={order.clientId} />
        <PortfolioField portfolios={portfolios.portfolios} portfolioId={portfolios.portfolioId} onChoose={portfolios.choosePortfolio} />
        {folios.folios.length > 1 ? (
          <FolioDropdown dropdownData={folios.folios} selectedValue={folios.folio} onSelecteValue={folios.chooseFolio} maxHeight={200} />
        ) : (
          <FolioNumber folioNumber={folios.folio} />
        )}
        {accounts.accounts?.length ? (
          <AccountField accounts={accounts.accounts} account={accounts.account} onChoose={accounts.chooseAccount} />
        ) : null}
        {children}
        <CutoffTimingsButton />
        <CheckTermsView
          isTerms={form.hasAcceptedTerms}
          onPressTerms={update => change({ hasAcceptedTerms: update(form.hasAcceptedTerms) })}
        />
        <HoldingDetails dataObj={accounts.account} />
        {retry ? (
          <TryAgain retry={retry} />
        ) : (
          <CustomButton label={t(i18Key.PLACE_ORDER)} onPress={onPlaceOrder} customStyle={{ backgroundColor: brand }} />
        )}
      </FormScroll>
      <OrderEnd
        {...order.placement}
        exchangeId={order.exchangeId}
        clientId={order.clientId}
        onLeave={() => Navigation.popTo('MutualFunds')}
      />
    </RootView>
  );
}

const styles = StyleSheet.create({
  form: { gap: Matrics.ms(18), padding: Matrics.ms(16), paddingTop: Matrics.ms(6), paddingBottom: Matrics.ms(40) },
});
