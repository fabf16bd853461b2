import { StyleSheet, View } from 'react-native';
import type { SummaryNode } from '../../../core/api/families/portfolioRecords';
import { useAmountText } from '../../../core/utils/useAmountText';
import { useMemberName } from '../../../session/useMemberName';
import { Matrics } from '../../../theme';
import { AssetCard } from './AssetCard';
import { Figures } from './Figures';

type MyMembersProps = { item: SummaryNode; onPress: (member: SummaryNode) => void };

/** What a member holds. */
export function MyMembers({ item, onPress }: MyMembersProps) {
  const amountText = useAmountText({ bareZero: true });
  const name = useMemberName(item.ClientId) ?? item.ClientName;
  return (
    <View style={styles.row}>
      <AssetCard name={name} height={HEIGHT} onPress={() => onPress(item)}>
        <Figures of={item} amountText={amountText} />
      </AssetCard>
    </View>
  );
}

const HEIGHT = Matrics.ms(130);
const styles = StyleSheet.create({ row: { paddingBottom: Matrics.ms(12) } });
