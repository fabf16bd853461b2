import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import type { Id } from '../../core/api/endpoint';
import { useSelector } from '../../core/store/hooks';
import { usePages } from '../../core/store/usePages';
import { i18Key, useTranslation } from '../../i18n';
import { siteId as siteIdOf } from '../../session/selectors';
import { discover } from '../../state/discover/slice';
import { CONST, Matrics, typography } from '../../theme';
import { EmptyList } from '../../theme/controls/EmptyList';
import { ListFoot } from '../../theme/controls/ListFoot';
import { Overlay } from '../../theme/controls/Overlay';
import { RootView } from '../../theme/controls/RootView';
import { Spinner } from '../../theme/controls/Spinner';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { SearchHeader } from '../mutual_funds/invest/SearchHeader';
import { sitePlan } from './sitePlan';
import type { Ticked } from './schemeQuery';

const PAGE = 100;

type FoundScheme = { ID: Id; Name: string };
type MFRecommandationSearchProps = { ticked: Ticked; onFundSelection: (scheme: FoundScheme) => void; onClose: () => void };

/** Looks a scheme up by its name, among those that the ticked filters leave. */
export function MFRecommandationSearch({ ticked, onFundSelection, onClose }: MFRecommandationSearchProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const [typed, setTyped] = useState('');
  const { rows, trouble, loading, waitsForMore, load, loadMore } = useSearch(typed.trim(), ticked);

  const pick = (scheme: FoundScheme) => {
    Keyboard.dismiss();
    onFundSelection(scheme);
  };

  return (
    <Overlay visible label={t(i18Key.SEARCH)} onClose={onClose} style={styles.page}>
      <RootView>
        <SearchHeader typed={typed} onType={setTyped} onBack={onClose} />
        <FlatList
          data={rows}
          keyExtractor={({ ID }) => String(ID)}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          ListEmptyComponent={
            loading ? <Spinner /> : <EmptyList message={rows && t(i18Key.NO_DATA_FOUND)} trouble={trouble} retry={load} />
          }
          ListFooterComponent={<ListFoot waits={waitsForMore} />}
          renderItem={({ item }) => (
            <Touchable onPress={() => pick(item)} style={[styles.row, { borderColor: theme.borderColor }]}>
              <Text style={[styles.name, { color: theme.investmentTitle }]}>{item.Name}</Text>
            </Touchable>
          )}
        />
      </RootView>
    </Overlay>
  );
}

/** One search at a time: what is typed meanwhile is looked up when the answer is there. */
function useSearch(words: string, { houses, assets, categories }: Ticked) {
  const siteid = useSelector(siteIdOf) ?? '';
  const plan = useSelector(sitePlan);
  const [searched, setSearched] = useState(words);
  const pages = usePages(
    PAGE,
    pageIndex =>
      discover.getAllMFProductRequest({
        siteid,
        producttype: CONST.PRODUCT_TYPES.MUTUAL_FUND,
        transactiontype: 'purchase',
        plan,
        search: searched,
        pageIndex,
        pageSize: PAGE,
        categoryId: categories.join(),
        amcId: houses.join(),
        assetId: assets.join(),
      }),
    { pageOf: ({ Data, RecordsCount }) => ({ Model: Data, Total: RecordsCount }) },
  );
  if (words !== searched && !pages.loading) setSearched(words);
  const search = useEffectEvent(pages.load);
  useEffect(() => search(), [searched]);
  return pages;
}

const styles = StyleSheet.create({
  page: { alignItems: 'stretch' },
  row: { paddingHorizontal: Matrics.ms(16), paddingVertical: Matrics.ms(13), borderBottomWidth: 1 },
  name: { fontSize: typography.fontSizes.fs13 },
});
