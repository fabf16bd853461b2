import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { CheckBox } from '../../theme/controls/CheckBox';
import { Icon } from '../../theme/controls/Icon';
import { IconButton } from '../../theme/controls/IconButton';
import { List } from '../../theme/controls/List';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { DiscoverHeader } from './DiscoverHeader';
import { FundItem } from './FundItem';
import { MFRecommandationFilter } from './MFRecommandationFilter';
import { MFRecommandationSearch } from './MFRecommandationSearch';
import { toggled } from './toggled';
import type { useCart } from './useCart';
import { assetName, type FilterLists } from './useFilterLists';
import { SORTS } from './schemeQuery';
import type { useScreener } from './useScreener';

type ScreenerProps = { schemes: ReturnType<typeof useScreener>; cart: ReturnType<typeof useCart>; lists: FilterLists };

/** All schemes on offer, or those that the distributor recommends. */
export function Screener({ schemes, cart, lists }: ScreenerProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const [open, setOpen] = useState<'search' | 'filter'>();
  const { query, change, rows, trouble } = schemes;
  const close = () => setOpen(undefined);
  const closing =
    <T,>(choose: (choice: T) => void) =>
    (choice: T) => {
      close();
      choose(choice);
    };
  return (
    <>
      <List
        ListHeaderComponent={
          <View style={styles.controls}>
            <SearchBox name={query.scheme?.Name} onPress={() => setOpen('search')} onClear={schemes.unpick} />
            <RecommendedSwitch
              isRecommended={query.isRecommended}
              onChange={isRecommended => change({ isRecommended, wasRecommended: undefined })}
            />
            <View style={styles.assets}>
              {lists.assets.rows?.map(asset => (
                <CheckBox
                  key={asset.ID}
                  label={assetName(asset)}
                  isChecked={query.assets.includes(asset.ID)}
                  onPress={() => change({ assets: toggled(query.assets, asset.ID) })}
                />
              ))}
            </View>
          </View>
        }
        bar={
          <View style={[styles.bar, { backgroundColor: theme.backgroundColor }]}>
            <DiscoverHeader
              total={cart.count}
              onCartPress={cart.open}
              onFilter={() => {
                lists.complete();
                setOpen('filter');
              }}
              sortLabel={t(SORTS[query.sort].label)}
              handleSorting={() => change({ sort: (query.sort + 1) % SORTS.length })}
            />
          </View>
        }
        data={rows ?? []}
        renderItem={scheme => <FundItem item={scheme} isInCart={cart.has(scheme)} onAddToCart={cart.add} />}
        empty={rows && !schemes.loading ? t(i18Key.NO_DATA_FOUND) : undefined}
        trouble={trouble}
        refreshing={schemes.refreshing}
        onRefresh={schemes.refresh}
        onEndReached={schemes.loadMore}
        waitsForMore={schemes.waitsForMore}
        contentContainerStyle={styles.list}
      />
      {open === 'search' && <MFRecommandationSearch ticked={query} onFundSelection={closing(schemes.pick)} onClose={close} />}
      {open === 'filter' && <MFRecommandationFilter lists={lists} ticked={query} onApply={closing(change)} onClose={close} />}
    </>
  );
}

function SearchBox({ name, onPress, onClear }: { name?: string; onPress: () => void; onClear: () => void }) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  return (
    <View style={[styles.search, { borderColor: theme.overlay_dark_2, backgroundColor: theme.backgroundColor }]}>
      <Touchable label={name ? `${t(i18Key.SEARCH)}, ${name}` : undefined} onPress={onPress} style={styles.searchText}>
        <Text numberOfLines={1} style={[styles.text, { color: name ? theme.fontColor : COLORS.GRAY }]}>
          {name ?? t(i18Key.SEARCH)}
        </Text>
      </Touchable>
      {name === undefined ? (
        <Icon source={IMAGES.SEARCH} size={Matrics.ms(15)} tint={accent} />
      ) : (
        <IconButton label="Clear" source={IMAGES.REMOVE} size={Matrics.ms(14)} tint={accent} onPress={onClear} />
      )}
    </View>
  );
}

function RecommendedSwitch({ isRecommended, onChange }: { isRecommended: boolean; onChange: (isRecommended: boolean) => void }) {
  const { accent, brand } = useLook();
  const { t } = useTranslation();
  const half = (label: string, value: boolean) => {
    const isChosen = value === isRecommended;
    return (
      <Touchable
        role="radio"
        aria-checked={isChosen}
        onPress={() => isChosen || onChange(value)}
        style={[styles.half, isChosen && { backgroundColor: brand }]}>
        <Text numberOfLines={1} style={[styles.text, { color: isChosen ? COLORS.WHITE : accent }]}>
          {label}
        </Text>
      </Touchable>
    );
  };
  return (
    <View role="radiogroup" aria-label={t(i18Key.EXPLORE)} style={[styles.switch, { borderColor: brand }]}>
      {half(t(i18Key.RECOMMENDED_FUNDS), true)}
      {half(t(i18Key.ALL_FUNDS), false)}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { gap: Matrics.ms(8), paddingTop: Matrics.ms(10) },
  bar: { marginHorizontal: -Matrics.ms(14), paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(6), marginBottom: Matrics.ms(6) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Matrics.ms(38),
    paddingRight: Matrics.ms(12),
    borderWidth: 1,
    borderRadius: Matrics.ms(19),
  },
  searchText: { flex: 1, justifyContent: 'center', height: '100%', paddingHorizontal: Matrics.ms(14) },
  switch: { flexDirection: 'row', height: Matrics.ms(34), borderWidth: 1, borderRadius: Matrics.ms(17), overflow: 'hidden' },
  half: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Matrics.ms(6) },
  assets: { flexDirection: 'row', minHeight: Matrics.ms(31), flexWrap: 'wrap', columnGap: Matrics.ms(16) },
  list: { paddingHorizontal: Matrics.ms(14) },
});
