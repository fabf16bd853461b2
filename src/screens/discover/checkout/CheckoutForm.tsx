import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { useFamily } from '../../../session/useFamily';
import { COLORS, Matrics } from '../../../theme';
import { CheckBox } from '../../../theme/controls/CheckBox';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { DropdownField, type DropdownHandle } from '../../../theme/controls/DropdownField';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { PlainInput } from '../../../theme/controls/PlainInput';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { RootView } from '../../../theme/controls/RootView';
import { TryAgain } from '../../../theme/controls/TryAgain';
import { useLook } from '../../../theme/useLook';
import { AccountField } from '../../mf_orders/account/AccountField';
import { NoAccount } from '../../mf_orders/account/NoAccount';
import { CheckTermsView } from '../../mf_orders/CheckTermsView';
import { CutoffTimingsButton } from '../../mf_orders/CutoffTimingsButton';
import { MandateField } from '../../mf_orders/MandateField';
import { OrderEnd } from '../../mf_orders/OrderEnd';
import { PaymentFields } from '../../mf_orders/PaymentFields';
import { PortfolioField } from '../../mf_orders/PortfolioField';
import type { Form } from '../../mf_orders/useOrderFields';
import { CartItem } from './CartItem';
import type { Item } from './lines';
import { useCheckout } from './useCheckout';

type CheckoutFormProps = {
  items: readonly Item[];
  /** Takes a scheme out of the cart. */
  onRemove?: (item: Item) => void;
  isRemoving: boolean;
  userId: Id;
  /** Who buys. */
  memberId: Id;
  onMember: (memberId: Id) => void;
  form: Form;
  change: (part: Partial<Form>) => void;
};

/** Everything that an order of one member needs, from the portfolio to the payment. */
export function CheckoutForm({ items, onRemove, isRemoving, userId, memberId, onMember, form, change }: CheckoutFormProps) {
  const { t } = useTranslation();
  const { isSip, isFirstInstallment } = form;
  const family = useFamily();
  const memberField = useRef<DropdownHandle>(null);
  const { portfolios, accounts, mandates, payment, placement, ...order } = useCheckout(items, form, userId, memberId);

  return (
    <RootView loading={order.loading || isRemoving}>
      <DefaultHeader label={t(i18Key.MF_TITLE)} handleBack={() => pop()} />
      <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.form}>
        <OrderKind isSip={isSip} onChange={kind => change({ isSip: kind, mode: i18Key.NET_BANKING })} />
        {family.length > 1 && (
          <DropdownField
            ref={memberField}
            label={t(i18Key.SELECT_MEMBER)}
            placeholder={t(i18Key.SELECT_MEMBER)}
            dropdownData={family}
            valueField="ID"
            selectedValue={Number(memberId)}
            onSelecteValue={onMember}
            maxHeight={200}
          />
        )}
        <PortfolioField portfolios={portfolios.portfolios} portfolioId={portfolios.portfolioId} onChoose={portfolios.choosePortfolio} />
        <AccountField accounts={accounts.accounts ?? []} account={accounts.account} onChoose={accounts.chooseAccount} />
        {isSip && (
          <CheckBox
            label={t(i18Key.PAY_FIRST_INSTALLMENT)}
            isChecked={isFirstInstallment}
            onPress={() => change({ isFirstInstallment: !isFirstInstallment })}
          />
        )}
        {order.lines.map((line, index) => (
          <CartItem
            key={line.item.MFAddToCartId ?? index}
            line={line}
            isSip={isSip}
            isFirstInstallment={isFirstInstallment}
            riskType={order.riskType}
            onChange={part => order.changeLine(line.item, part)}
            onDeletePress={onRemove && (() => onRemove(line.item))}
          />
        ))}
        {isSip && <MandateField {...mandates} note={t(i18Key.MANDATE_MSG_1)} />}
        {payment && <PaymentFields {...payment} form={form} change={change} />}
        <PlainInput
          label={t(i18Key.RATIONAL)}
          placeholder={t(i18Key.ENTER_RATIONAL)}
          value={form.rationale}
          onChangeText={rationale => change({ rationale })}
        />
        <CutoffTimingsButton />
        <CheckTermsView
          isTerms={form.hasAcceptedTerms}
          onPressTerms={update => change({ hasAcceptedTerms: update(form.hasAcceptedTerms) })}
        />
        <PlaceOrder isReady={order.isReady} onPress={order.placeOrder} retry={order.retry} />
      </FormScroll>
      <OrderEnd {...placement} exchangeId={order.exchangeId} clientId={memberId} onLeave={() => pop()} />
      <NoAccount memberId={accounts.accounts?.length === 0 && !order.loading ? memberId : undefined} picker={memberField} />
    </RootView>
  );
}

function OrderKind({ isSip, onChange }: { isSip: boolean; onChange: (isSip: boolean) => void }) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" style={styles.kinds}>
      <RadioButton
        ButtonText={t(i18Key.LUMPSUM)}
        isSelected={!isSip}
        onPress={() => onChange(false)}
        radioButtonContainerStyle={styles.kind}
      />
      <RadioButton ButtonText={t(i18Key.SIP)} isSelected={isSip} onPress={() => onChange(true)} radioButtonContainerStyle={styles.kind} />
    </View>
  );
}

function PlaceOrder({ isReady, onPress, retry }: { isReady: boolean; onPress: () => void; retry?: () => void }) {
  const { brand } = useLook();
  const { t } = useTranslation();
  if (retry) return <TryAgain retry={retry} />;
  return (
    <CustomButton
      label={t(i18Key.PLACE_ORDER)}
      disabled={!isReady}
      onPress={onPress}
      customStyle={{ backgroundColor: isReady ? brand : COLORS.GRAY_7 }}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: Matrics.ms(18), width: '90%', alignSelf: 'center', paddingTop: Matrics.ms(6), paddingBottom: Matrics.ms(40) },
  // Room to press, which the margins take back.
  kind: { paddingVertical: Matrics.ms(12), marginVertical: -Matrics.ms(12) },
  kinds: { flexDirection: 'row' },
});
