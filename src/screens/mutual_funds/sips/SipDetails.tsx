/*
 * Shows running SIPs in one of two forms, chosen by the route's parameters. Opened without them it
 * lists members; pressing one pushes this same screen again with that member's rows and the flag
 * off, which lists the schemes. useSips supplies the rows either way, and asks for them only if
 * none were handed over.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Navigation, pop } from '../../../core/navigation/Navigation';
import { rowKey } from '../../../core/utils/rowKey';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { EmptyList } from '../../../theme/controls/EmptyList';
import { RootView } from '../../../theme/controls/RootView';
import { MySIPDetailItem } from './MySIPDetailItem';
import { SIPListHeader } from './SIPListHeader';
import { SIPListMemberItem } from './SIPListMemberItem';
import { byScheme, sipMembers, type SIPMemberGroup } from './sipMembers';
import { useSips, type SipDetailsParams } from './useSips';

/** The SIPs that run: of several members by member, of one by scheme. */
export function SipDetails({ route: { params } }: { route: { params?: SipDetailsParams } }) {
  const { t } = useTranslation();
  const { sips, trouble, loading, retry } = useSips(params);
  const byMember = params?.showListOfMembers ?? true;
  // Only the form on show is worked out; the other stays an empty array.
  const members = useMemo(() => (byMember ? sipMembers(sips?.rows ?? []) : []), [byMember, sips]);
  const schemes = useMemo(() => (byMember ? [] : byScheme(sips?.rows ?? [])), [byMember, sips]);
  // Shared by both lists. The empty message is held back while loading, or it would claim there is
  // no data before the answer is in.
  const list = {
    keyExtractor: rowKey,
    showsVerticalScrollIndicator: false,
    contentContainerStyle: styles.list,
    ListEmptyComponent: loading ? undefined : <EmptyList message={t(i18Key.NO_DATA_FOUND)} trouble={trouble} retry={retry} />,
  };

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.SIP_DETAILS)} handleBack={() => pop()} />
      {sips && <SIPListHeader numberOfSchemes={sips.rows.length} totalAmount={sips.total} />}
      {byMember ? (
        <FlatList {...list} data={members} renderItem={({ item }) => <SIPListMemberItem item={item} onPress={openMember} />} />
      ) : (
        <FlatList {...list} data={schemes} renderItem={({ item }) => <MySIPDetailItem item={item} />} />
      )}
    </RootView>
  );
}

/**
 * Stands outside the component so that its identity never changes, which lets the memoised member
 * cards skip renders.
 */
const openMember = ({ clientId, sipList }: SIPMemberGroup) =>
  Navigation.push('SipDetails', { ClientId: clientId, showListOfMembers: false, sipDetailsList: sipList });

const styles = StyleSheet.create({ list: { padding: Matrics.ms(14), paddingBottom: Matrics.ms(30) } });
