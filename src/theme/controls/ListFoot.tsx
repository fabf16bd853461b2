import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Matrics } from '../metrics';
import { useLook } from '../useLook';

/**
 * The room below the last row of a list that grows, with a loader while more rows are on their way. It keeps its height:
 * a list whose length changes reaches its end anew, and would ask without end for a page that fails.
 */
export function ListFoot({ waits = false }: { waits?: boolean }) {
  const { accent } = useLook();
  return <View style={styles.foot}>{waits && <ActivityIndicator color={accent} />}</View>;
}

const styles = StyleSheet.create({ foot: { justifyContent: 'center', height: Matrics.ms(44) } });
