import { useEffect, useState } from 'react';
import type { Outcome } from '../../core/store/calls';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSelector } from '../../core/store/hooks';
import { troubleOf } from '../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../core/store/useAsk';
import { i18Key, useTranslation } from '../../i18n';
import { siteId } from '../../session/selectors';
import type { KCTabCategory } from '../../state/blacklist/knowledgeCentre';
import { blacklist } from '../../state/blacklist/slice';
import { Matrics } from '../../theme';
import { List } from '../../theme/controls/List';
import { useLook } from '../../theme/useLook';
import { HorizontalList } from './HorizontalList';

const renderCategory = (category: KCTabCategory) => <HorizontalList category={category} />;

/** The newest items of each category. What was loaded once stays until the list is pulled down. */
export function KCAll() {
  const { accent } = useLook();
  const { t } = useTranslation();
  const ask = useAsk();
  const site_id = useSelector(siteId) ?? 0;
  const categories = useSelector(({ Blacklist }) => Blacklist.KCCategories);
  const refreshing = useSelector(({ Blacklist }) => Blacklist.isKCALLConentRefreshing);
  const [answer, setAnswer] = useState<Outcome<unknown>>();

  async function load(isRefreshing: boolean) {
    const next = await ask(blacklist.getAllKCContentsRequest({ params: { site_id }, isRefreshing }));
    if (next !== OVERTAKEN) setAnswer(next);
  }
  useEffect(() => {
    if (!categories.length) void load(false);
  }, []);

  if (!categories.length && !answer) return <ActivityIndicator size="large" color={accent} style={styles.wait} />;
  return (
    <List
      data={categories}
      renderItem={renderCategory}
      empty={t(i18Key.NO_DATA_FOUND)}
      trouble={answer && troubleOf(answer)}
      refreshing={refreshing}
      onRefresh={() => void load(true)}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ wait: { flex: 1 }, list: { paddingBottom: Matrics.ms(30) } });
