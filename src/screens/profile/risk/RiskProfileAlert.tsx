import { ScrollView, StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Overlay } from '../../../theme/controls/Overlay';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { CloseButton } from './CloseButton';
import { Riskometer } from './Riskometer';
import { RiskProfileDetailsHeader } from './RiskProfileDetailsHeader';
import { CREATED, type RiskResult } from './useQuestionnaire';

/** Tells a client what his answers have come to. */
export function RiskProfileAlert({ saved, profile, bands, onRequestClose }: RiskResult & { onRequestClose: () => void }) {
  const { t } = useTranslation();
  const { theme } = useLook();
  const title = (
    <>
      <Text role="heading" style={styles.title}>
        {t(i18Key.CONGRATULATION)}
      </Text>
      <Text style={styles.message}>{CREATED}</Text>
    </>
  );
  return (
    <Overlay visible label={t(i18Key.CONGRATULATION)} onClose={onRequestClose}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <ScrollView>
          <RiskProfileDetailsHeader title={title} CreatedAt={saved.AddDate} ExpiresOn={saved.ExpiryDate} dateTextStyle={styles.small} />
          <View style={styles.meter}>
            <Riskometer
              riskProfile={profile}
              survey={bands}
              riskProfileData={{ RiskName: profile[0]?.RiskType }}
              riskometerSize={SIZE}
              riskometerDetailsTextStyles={styles.small}
              tableTextStyle={styles.small}
            />
          </View>
        </ScrollView>
        <CloseButton onPress={onRequestClose} />
      </View>
    </Overlay>
  );
}

const SIZE = 200;
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { width: '90%', maxHeight: '86%', borderRadius: Matrics.ms(12), overflow: 'hidden' },
  title: { paddingRight: Matrics.ms(36), color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs18 },
  message: { marginBottom: Matrics.ms(6), color: COLORS.WHITE, fontSize: fontSizes.fs14 },
  small: { fontSize: fontSizes.fs12 },
  meter: { padding: Matrics.ms(16) },
});
