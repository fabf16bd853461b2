import { StyleSheet } from 'react-native';
import type { Id } from '../../core/api/endpoint';
import type { SummaryNode } from '../../core/api/families/portfolioRecords';
import { navigate, pop } from '../../core/navigation/Navigation';
import { dispatch } from '../../core/store/current';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { dayText } from '../../core/utils/days';
import { i18Key, useTranslation } from '../../i18n';
import { siteId as siteIdOf } from '../../session/selectors';
import { session } from '../../session/slice';
import { useMemberLeft } from '../../session/useMemberLeft';
import { home } from '../../state/home/slice';
import { CONST, Matrics } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { List } from '../../theme/controls/List';
import { RootView } from '../../theme/controls/RootView';
import { Popup } from '../../theme/Popup';
import { PRODUCT_TYPE_ROUTES } from '../dashboard/productRoutes';
import { MyMembers } from './components/MyMembers';
import { MyStockHeader } from './components/MyStockHeader';
import { PRODUCTS } from './products';

/** What several members hold of a product type, member by member. A press on another type while this page opens starts it anew. */
export function FamilyMember({ route }: { route: { params: { productType: number } } }) {
  const { productType } = route.params;
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  useMemberLeft();
  return <FamilyHoldings key={`${productType} ${members.join()}`} productType={productType} members={members} />;
}

function FamilyHoldings({ productType, members }: { productType: number; members: readonly Id[] }) {
  const { t } = useTranslation();
  const isFamilyHead = useSelector(({ Auth }) => Auth.isFamilyHead);
  const { family, trouble, loading, refreshing, refresh } = useFamilyHoldings(productType, members.join());
  const isFunds = productType === CONST.PRODUCT_TYPES.MUTUAL_FUND;
  const [page, title] = pageOf(productType);

  function open({ ClientId }: SummaryNode) {
    if (!page) return Popup.error('Coming Soon...');
    dispatch(session.setSelectedUserId(ClientId!));
    navigate(page);
  }

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(title)} handleBack={() => pop()} />
      {family && (
        <MyStockHeader
          grandAmounts={family.GrandTotal}
          memberIds={members}
          isFamilyHead={isFamilyHead}
          onSipDetailsPress={isFunds ? () => navigate('SipDetails') : undefined}
          productTypeId={isFunds ? productType : undefined}
        />
      )}
      <List
        data={family?.Result ?? []}
        renderItem={member => <MyMembers item={member} onPress={open} />}
        empty={family && t(i18Key.NO_DATA_FOUND)}
        trouble={trouble}
        refreshing={refreshing}
        onRefresh={refresh}
        contentContainerStyle={styles.list}
      />
    </RootView>
  );
}

/** The list of one member's holdings, and its title. */
function pageOf(productType: number) {
  const isFunds = productType === CONST.PRODUCT_TYPES.MUTUAL_FUND;
  const title = isFunds ? i18Key.MUTUAL_FUND : Object.values(PRODUCTS).find(({ type }) => type === productType)?.title;
  return [PRODUCT_TYPE_ROUTES.get(productType), title] as const;
}

function useFamilyHoldings(productType: number, clientId: string) {
  const siteId = useSelector(siteIdOf);
  const query = { clientId, siteId, productType, transDate: dayText() };
  const { answer, trouble, loading, askAgain } = useLookUp(home.getFamilyInvestListRequest({ params: query }));
  const family = answer && (answer.data ?? {});
  return { family, trouble, loading: loading && !family, refreshing: loading && Boolean(family), refresh: () => void askAgain() };
}

const styles = StyleSheet.create({ list: { paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(6), paddingBottom: Matrics.ms(30) } });
