import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Id } from '../../core/api/endpoint';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';

/** From the calmest to the boldest, as the back end names the risk profile of a client. */
const LADDER = ['Conservative', 'Moderately Conservative', 'Balanced', 'Moderately Balanced', 'Aggressive'];

type SuitabilityCheckProps = {
  /** The scheme's risk, from 1. */
  RiskId?: Id | null;
  /** The client's. */
  riskType?: string;
  suitabilityMessage?: { Name?: string | null };
  containerStyle?: StyleProp<ViewStyle>;
};

/** Says whether a scheme fits the client's risk profile. It advises; it forbids nothing. */
export function SuitabilityCheck({ RiskId, riskType = '', suitabilityMessage, containerStyle }: SuitabilityCheckProps) {
  const { t } = useTranslation();
  const [scheme, client] = [LADDER.findIndex((_, step) => step + 1 === RiskId), LADDER.indexOf(riskType)];
  if (scheme < 0 || client < 0) return null;
  const isTooBold = scheme > client;

  return (
    <View style={[styles.note, containerStyle]}>
      <View style={[styles.banner, isTooBold ? styles.warning : styles.fine]}>
        <Icon source={isTooBold ? IMAGES.WARNING : IMAGES.RIGHT} size={Matrics.ms(25)} />
        <Text style={styles.text}>
          <Text style={styles.bold}>{`${t(i18Key.SUITABLITIY_CHECK)}: `}</Text>
          {`${t(i18Key.SELECT_SECURITY)} `}
          <Text style={styles.bold}>{suitabilityMessage?.Name}</Text>
          {` ${t(i18Key.HAS_RISK_RATING)} ${LADDER[scheme]} `}
          {scheme < client ? (
            `is lower than ${t(i18Key.CLIENT_RISK_PROFILE)} - ${riskType}. ${t(i18Key.RISK_UNDERUTILIZE_MSG)}`
          ) : (
            <>
              <Text style={styles.bold}>{isTooBold ? 'Does Not Match' : 'Match'}</Text>
              {` ${t(i18Key.WITH_CLIENT_RISK)} - ${riskType}`}
            </>
          )}
        </Text>
      </View>
      {isTooBold && <Text style={styles.advice}>{t(i18Key.RISK_WARNING_MSG)}</Text>}
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  note: { gap: Matrics.ms(6), marginHorizontal: Matrics.ms(16) },
  banner: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10), padding: Matrics.ms(10), borderRadius: Matrics.ms(8) },
  fine: { backgroundColor: '#d4edda' },
  warning: { backgroundColor: '#f8d7da' },
  // The banners are pale in the dark look too.
  text: { flex: 1, fontFamily: GoogleSans.Regular, fontSize: fontSizes.fs12, color: '#3c4043' },
  bold: { fontFamily: GoogleSans.Bold },
  advice: { textAlign: 'center', fontSize: fontSizes.fs12, color: '#17a2b8' },
});
