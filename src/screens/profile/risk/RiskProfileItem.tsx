import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RiskProfileSummary } from '../../../core/api/families/profileRecords';
import { navigate } from '../../../core/navigation/Navigation';
import { overlayWhite } from '../../../core/utils/colours';
import { joined, textOf } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { dateTime } from './dateTime';

type RiskProfileItemProps = {
  profile: RiskProfileSummary;
  /** The list is about several members, and each card names its own. */
  isFamily: boolean;
  onSendMail: (profile: RiskProfileSummary) => void;
};

/** One risk profile in short, and whether its client has approved it. */
export const RiskProfileItem = memo(function RiskProfileItem({ profile, isFamily, onSendMail }: RiskProfileItemProps) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  const { CLIENTNAME, RiskName, CreatedAt, ExpiresOn, Status } = profile;
  return (
    <View style={styles.row}>
      <SoftShadow style={[styles.card, { backgroundColor: theme.blockBg }]}>
        <View style={styles.head}>
          <View style={styles.names}>
            {isFamily && <Text style={[styles.name, { color: theme.fontColor }]}>{CLIENTNAME}</Text>}
            <Text numberOfLines={2} style={[styles.name, { color: theme.fontColor }]}>
              {RiskName}
            </Text>
          </View>
          <IconButton
            label={joined([t(i18Key.RISK_PROFILE), CLIENTNAME, RiskName])}
            source={IMAGES.PREVIEW}
            size={Matrics.ms(22)}
            tint={accent}
            onPress={() => navigate('RiskProfileDetail', { riskProfileData: profile })}
          />
        </View>
        <View style={styles.times}>
          <Time label={t(i18Key.CRATED_DATE_TIME)} time={CreatedAt} />
          <View style={styles.divider} />
          <Time label={t(i18Key.EXPIRY_DATE_TIME)} time={ExpiresOn} />
        </View>
        {textOf(Status) === '0' ? <MailButton onPress={() => onSendMail(profile)} /> : <Approved />}
      </SoftShadow>
    </View>
  );
});

function Time({ label, time }: { label: string; time: string }) {
  const { theme } = useLook();
  return (
    <View style={styles.time}>
      <Text style={[styles.label, { color: theme.headerTitle }]}>{label}</Text>
      <Text style={[styles.label, { color: theme.fontColor }]}>{dateTime(time)}</Text>
    </View>
  );
}

function MailButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { brand } = useLook();
  return (
    <Touchable onPress={onPress} style={[styles.mail, { backgroundColor: overlayWhite(brand, CONST.OVERLAY_85) }]}>
      <Text style={[styles.status, { color: brand }]}>{t(i18Key.RETRIGGER_EMAIL)}</Text>
    </Touchable>
  );
}

function Approved() {
  const { t } = useTranslation();
  return (
    <View style={styles.approved}>
      <Icon source={IMAGES.SUCCESS_CHECK} size={Matrics.ms(16)} />
      <Text style={[styles.status, { color: APPROVED }]}>{t(i18Key.APPROVED)}</Text>
    </View>
  );
}

const APPROVED = '#00AA4E';
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: { paddingBottom: Matrics.ms(14) },
  card: { gap: Matrics.ms(12), padding: Matrics.ms(14) },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(16) },
  names: { flex: 1, gap: Matrics.ms(2) },
  name: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs14 },
  times: { flexDirection: 'row', gap: Matrics.ms(10) },
  divider: { width: 1, backgroundColor: COLORS.LIGHT_GRAY },
  time: { flex: 1, gap: Matrics.ms(4) },
  label: { fontSize: fontSizes.fs11 },
  mail: { alignSelf: 'flex-start', paddingHorizontal: Matrics.ms(12), paddingVertical: Matrics.ms(7), borderRadius: Matrics.ms(6) },
  approved: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6) },
  status: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs12 },
});
