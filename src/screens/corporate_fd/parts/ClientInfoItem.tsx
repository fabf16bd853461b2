import { StyleSheet, View } from 'react-native';
import { typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { RowCaption } from './RowCaption';
import { RowSkeleton } from './RowSkeleton';

type ClientInfoItemProps = { title: string; isRequired?: boolean; info?: string | null; isLoading?: boolean };

/** A row of a form that only tells something. */
export function ClientInfoItem({ title, isRequired, info, isLoading = false }: ClientInfoItemProps) {
  const { theme } = useLook();
  if (isLoading) return <RowSkeleton />;
  return (
    <View>
      <RowCaption title={title} isRequired={isRequired} />
      <Text style={[styles.info, { color: theme.fontColor }]}>{info}</Text>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  info: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
