import { StyleSheet, View } from 'react-native';
import type { ProfileTradingAccount } from '../../../core/api/families/profileRecords';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { Overlay } from '../../../theme/controls/Overlay';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Table } from './Table';

const TITLE = 'Nominees';

/** Who inherits an account. Without nominees it is closed. */
export function NomineeModal({ nominees, onClose }: { nominees: ProfileTradingAccount['NomineeDetail']; onClose: () => void }) {
  const { t } = useTranslation();
  const { theme, brand } = useLook();
  return (
    <Overlay visible={nominees !== undefined} label={TITLE} onClose={onClose}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <View style={[styles.head, { backgroundColor: brand }]}>
          <Text role="heading" style={styles.title}>
            {TITLE}
          </Text>
          <IconButton label="Close" source={IMAGES.CANCEL} size={Matrics.ms(14)} tint={COLORS.WHITE} onPress={onClose} />
        </View>
        <Table
          rows={nominees ?? []}
          columns={[
            { title: t(i18Key.NOMINEE_NAME_2), width: 120, align: 'left', cell: ({ NomineeName }) => NomineeName },
            { title: t(i18Key.RELATIONSHIP), width: 90, cell: ({ NomineeRelation }) => NomineeRelation },
            { title: t(i18Key.ALLOCATION), width: 100, align: 'right', cell: ({ Percentage }) => Percentage },
          ]}
        />
      </View>
    </Overlay>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { maxWidth: '90%', maxHeight: '70%', paddingBottom: Matrics.ms(12), borderRadius: Matrics.ms(10), overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Matrics.ms(14) },
  title: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs15 },
});
