import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../../theme';
import { List } from '../../theme/controls/List';
import { SortAndFilterHeader } from '../holdings/components/SortAndFilterHeader';
import { FundGroupCard } from './FundGroupCard';
import type { HoldingGroup } from './fundGroups';
import { FUND_HEIGHT, MyFundItem } from './MyFundItem';
import type { useFunds } from './useFunds';

type MyFundsProps = ReturnType<typeof useFunds> & { onFilter: () => void };

const isGroup = (row: HoldingRow | HoldingGroup): row is HoldingGroup => 'ChildData' in row && Array.isArray(row.ChildData);

/** The funds that a client holds, each on a card. In groups, those of a group show once it is pressed. */
export function MyFunds({ holdings, list, open, toggle, isKnown, trouble, refreshing, refresh, onFilter }: MyFundsProps) {
  const { t } = useTranslation();
  const groupBy = 'groupBy' in list ? list.groupBy : undefined;

  const rows = useMemo(() => {
    if ('rows' in list) return list.rows;
    return list.groups.flatMap(group => (open.includes(group[list.groupBy]!) ? [group, ...group.ChildData] : [group]));
  }, [list, open]);
  const count = 'rows' in list ? list.rows.length : list.groups.reduce((sum, { ChildData }) => sum + ChildData.length, 0);

  const renderItem = useCallback(
    (row: HoldingRow | HoldingGroup) => {
      const name = groupBy && isGroup(row) ? row[groupBy]! : undefined;
      return (
        <View style={styles.row}>
          {name === undefined ? (
            <MyFundItem item={row} />
          ) : (
            <FundGroupCard group={row} name={name} isExpanded={open.includes(name)} onPress={toggle} />
          )}
        </View>
      );
    },
    [groupBy, open, toggle],
  );

  return (
    <>
      {holdings.length > 0 && <SortAndFilterHeader label={`${count} ${t(i18Key.SCHEMES)}`} onPress={onFilter} />}
      <List
        data={rows}
        renderItem={renderItem}
        rowHeight={groupBy ? undefined : FUND_HEIGHT + GAP}
        empty={isKnown ? t(i18Key.FUND_NOT_FOUND) : undefined}
        trouble={trouble}
        refreshing={refreshing}
        onRefresh={refresh}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const GAP = Matrics.ms(12);
const styles = StyleSheet.create({
  list: { paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(4), paddingBottom: Matrics.ms(30) },
  row: { paddingBottom: GAP },
});
