import { useState } from 'react';
import { pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { i18Key, useTranslation } from '../../../i18n';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { OrderEnd } from '../../mf_orders/OrderEnd';
import { useOrderFields } from '../../mf_orders/useOrderFields';
import type { PurchaseParams } from '../openScheme';
import { CheckoutForm } from './CheckoutForm';
import { useItems } from './useItems';

/** The checkout of the cart, or of one scheme. Another member has accounts, folios and mandates of his own: they start anew. */
export function Purchase({ route: { params } }: { route: { params: PurchaseParams } }) {
  const { t } = useTranslation();
  const userId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const [memberId, setMemberId] = useState(userId);
  const { items, remove, isRemoving, doubt, forgetDoubt } = useItems(params, userId);
  const { form, change } = useOrderFields();

  if (!items) {
    return (
      <RootView loading>
        <DefaultHeader label={t(i18Key.MF_TITLE)} handleBack={() => pop()} />
      </RootView>
    );
  }
  return (
    <>
      <CheckoutForm
        key={memberId}
        items={items}
        onRemove={params.from === 'cart' ? remove : undefined}
        isRemoving={isRemoving}
        userId={userId}
        memberId={memberId}
        onMember={id => {
          change({ mode: i18Key.NET_BANKING });
          setMemberId(id);
        }}
        form={form}
        change={change}
      />
      <OrderEnd end={{ doubt }} forgetEnd={forgetDoubt} clientId={memberId} onLeave={() => pop()} />
    </>
  );
}
