import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { rowKey } from '../../../core/utils/rowKey';
import { useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { List } from '../../../theme/controls/List';
import type { Product } from '../products';
import type { useHoldings } from '../useHoldings';
import type { useSelection } from '../useSelection';
import type { ViewName } from '../views';
import { MyStockItem } from './MyStockItem';
import { RenderFdItem } from './RenderFdItem';
import { SortAndFilterHeader } from './SortAndFilterHeader';
import { SortAndFilterModal } from './SortAndFilterModal';

type HoldingsProps = ReturnType<typeof useHoldings> & { product: Product; selection: ReturnType<typeof useSelection> };

/** The holdings of a product type, each on a card. */
export function Holdings({ product, selection, holdings, trouble, refreshing, refresh, reload }: HoldingsProps) {
  const { t } = useTranslation();
  const [filters, setFilters] = useState(false);
  const { shown, applied, reset } = selection;
  const height = product.chip || product.bearsInterest ? HIGH : LOW;

  const renderItem = useCallback(
    (item: HoldingRow) => {
      const Card = product.bearsInterest ? RenderFdItem : MyStockItem;
      return (
        <View style={{ height: height + GAP }}>
          <Card item={item} details={product.details} chip={product.chip} height={height} />
        </View>
      );
    },
    [product, height],
  );

  return (
    <>
      {shown.length > 0 && (
        <SortAndFilterHeader
          label={`${shown.length} ${t(shown.length === 1 ? product.one : product.many)}`}
          onPress={() => setFilters(true)}
        />
      )}
      <List
        key={applied && rowKey(applied)} // another order starts at its top
        data={shown}
        renderItem={renderItem}
        rowHeight={height + GAP}
        empty={holdings && t(product.none)}
        trouble={trouble}
        refreshing={refreshing}
        onRefresh={() => {
          reset();
          refresh();
        }}
        contentContainerStyle={styles.list}
      />
      {filters && (
        <SortAndFilterModal
          selection={selection}
          views={product.hasNoIssuers ? WITHOUT_ISSUERS : VIEWS}
          onReset={() => {
            setFilters(false);
            reset();
            reload();
          }}
          onClose={() => setFilters(false)}
        />
      )}
    </>
  );
}

const WITHOUT_ISSUERS: ViewName[] = ['all', 'asset', 'category'];
const VIEWS: ViewName[] = [...WITHOUT_ISSUERS, 'issuer'];

const GAP = Matrics.ms(12);
const LOW = Matrics.ms(146);
const HIGH = Matrics.ms(160);
const styles = StyleSheet.create({ list: { paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(4), paddingBottom: Matrics.ms(30) } });
