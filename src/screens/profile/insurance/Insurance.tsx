import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../../i18n';
import { loginUser } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { List } from '../../../theme/controls/List';
import { RootView } from '../../../theme/controls/RootView';
import { groupPolicies } from './groupPolicies';
import { InsuranceTabs } from './InsuranceTabs';
import { INSURANCE } from './insuranceTypes';
import { MemberPolicies } from './MemberPolicies';

/** The policies of all members on view, one kind of insurance at a time. */
export function Insurance() {
  const { t } = useTranslation();
  const [type, setType] = useState(INSURANCE.life);
  const { answer, loading, trouble, askAgain } = usePolicies(type);
  const groups = useMemo(() => answer && groupPolicies(answer), [answer]);

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.INSURANCE)} handleBack={() => pop()} />
      <InsuranceTabs type={type} onChoose={setType} />
      <List
        data={groups ?? []}
        renderItem={group => <MemberPolicies group={group} type={type} />}
        empty={groups && t(i18Key.INSURANCE_NOT_FOUND)}
        trouble={trouble}
        refreshing={false}
        onRefresh={askAgain}
        contentContainerStyle={styles.list}
      />
    </RootView>
  );
}

/** The back end gives so many at once, and nobody has more of a kind. */
const PAGE_SIZE = 100;

function usePolicies(type: number) {
  const members = useSelector(({ Auth }) => Auth.selectedMembers).join();
  const user = useSelector(loginUser);
  return useLookUp(
    home.getInsuranceDetailsRequest({
      ClientIds: members,
      InsuranceTypeId: type,
      PageNo: 1,
      PageSize: PAGE_SIZE,
      SiteId: user?.SiteId,
      SiteMemberId: user?.UserId,
      SortColumn: 'AddDate',
      SortOrder: 'desc',
    }),
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: Matrics.ms(15), paddingBottom: Matrics.ms(30) } });
