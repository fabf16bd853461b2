import { StyleSheet, View } from 'react-native';
import { Matrics } from '../../../theme';
import { SkeletonFlash } from '../../../theme/controls/SkeletonFlash';

/** Stands in for a row of a form until its data is there. */
export const RowSkeleton = () => (
  <View style={styles.row}>
    <SkeletonFlash width={Matrics.s(70)} height={Matrics.vs(10)} />
    <SkeletonFlash width="90%" height={Matrics.vs(14)} />
  </View>
);

const styles = StyleSheet.create({ row: { justifyContent: 'center', gap: Matrics.ms(8), height: Matrics.ms(50) } });
