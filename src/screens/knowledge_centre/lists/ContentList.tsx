import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KCContentItem, KCType } from '../../../core/api/families/content';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { List } from '../../../theme/controls/List';
import { SkeletonFlash } from '../../../theme/controls/SkeletonFlash';
import { KCContentCard } from '../cards/KCContentCard';
import { SortSheet } from './SortSheet';
import { useContentList, type Common } from './useContentList';

type ContentListProps = {
  /** Under this name the slice keeps it. */
  name: string;
  contentType: KCType;
  common: Common;
};

/** Items below each other, a page at a time. */
export function ContentList({ name, contentType, common }: ContentListProps) {
  const { t } = useTranslation();
  const { items, hasAnswer, trouble, question, isRefreshing, isFetchingMore, refresh, loadMore, sort } = useContentList(name, common);
  const renderItem = useCallback((item: KCContentItem) => <KCContentCard item={item} contentType={contentType} />, [contentType]);
  const isAwaited = !items.length && (isRefreshing || !hasAnswer);

  return (
    <>
      {isAwaited ? (
        <View role="status" aria-label="Loading" style={styles.list}>
          {[1, 2, 3].map(place => (
            <SkeletonFlash key={place} width="100%" height={Matrics.ms(250)} borderRadius={Matrics.ms(10)} />
          ))}
        </View>
      ) : (
        <List
          key={question}
          data={items}
          renderItem={renderItem}
          empty={t(i18Key.NO_DATA_FOUND)}
          trouble={trouble}
          refreshing={isRefreshing}
          onRefresh={refresh}
          onEndReached={loadMore}
          waitsForMore={isFetchingMore}
          contentContainerStyle={styles.list}
        />
      )}
      <SortSheet {...sort} />
    </>
  );
}

const styles = StyleSheet.create({ list: { gap: Matrics.ms(16), padding: Matrics.ms(14) } });
