import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { useSecondaryColor } from '../../../session/useSecondaryColor';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { Loader } from '../../../theme/controls/Loader';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Badge } from '../Badge';
import { StepInput } from '../StepInput';
import { StepPage } from '../StepPage';
import { DigiLockerModal } from './DigiLockerModal';
import { usePanStep } from './usePanStep';

const GREYS = [COLORS.GRAY_9, COLORS.GRAY_9] as const;

/** The client's PAN and his KYC. */
export function AddPanCard() {
  const { t } = useTranslation();
  const { accent, theme, dark } = useLook();
  const secondary = useSecondaryColor();
  const { digiLocker, ...pan } = usePanStep();
  const isDecided = !pan.checking && pan.isCompliant !== undefined;
  const digiLockerName = (onPress?: () => void) => (
    <Text role={onPress && 'link'} onPress={onPress} style={[styles.name, { color: secondary }]}>{` ${t(i18Key.DIGILOCAKER)} `}</Text>
  );

  return (
    <>
      <StepPage current={1} title={t(i18Key.ADD_PAN_CARD)} line={t(i18Key.PAN_STMT)} loading={pan.waiting}>
        <Badge picture={IMAGES.SAFETY} text={t(i18Key.INFO_SAFE_ENCRYPT)} />
        <StepInput
          label={t(i18Key.ENTER_PAN_CARD)}
          value={pan.panCard.toUpperCase()}
          editable={false}
          leftImage={IMAGES.PAN}
          leftImageStyle={{ tintColor: accent }}
        />
        {pan.asksTradeCode && isDecided && (
          <StepInput
            label={t(i18Key.UCC)}
            isRequired
            autoCapitalize="characters"
            autoCorrect={false}
            value={pan.tradeCode}
            onChangeText={pan.setTradeCode}
          />
        )}
        {pan.hasDigiLocker && (
          <Text style={[styles.text, { color: theme.fontColor }]}>
            {t(i18Key.REDIRECT_TEXT)}
            {digiLockerName(digiLocker.start)}
            {t(i18Key.DIGILOCAKER_TEXT)}
          </Text>
        )}
        {pan.isNSE && pan.isValid && isDecided && !pan.isCompliant && (
          <Button label={t(i18Key.PROCESS_VIDEO_KYC)} onPress={pan.startKyc} customStyle={styles.button} />
        )}
        {pan.isValid && pan.isCompliant && (
          <Badge picture={IMAGES.SUCCESS} text={t(i18Key.KYC_COMPLIENT)} color={dark ? undefined : COLORS.FAINT_GREEN} />
        )}
        {isDecided && (
          <Button
            label={t(i18Key.CONTINUE)}
            disabled={!pan.canGoOn}
            gradientColors={pan.canGoOn ? undefined : GREYS}
            onPress={() => pan.goOn(pan.hasDigiLocker)}
            customStyle={styles.button}
          />
        )}
        {pan.hasDigiLocker && (
          <Text role="link" onPress={() => pan.goOn(false)} style={[styles.text, styles.centred, { color: theme.fontColor }]}>
            {t(i18Key.CLICK_TO_PROCESSED)}
            {digiLockerName()}
            {t(i18Key.MANUAL_ENTRY)}
          </Text>
        )}
      </StepPage>
      <Loader visible={pan.checking} label={t(i18Key.VIDEO_KYC_CHECK_MSG)} />
      <Loader visible={digiLocker.fetching} label={t(i18Key.DIGILOCAKER_DATA_LOADING)} />
      <DigiLockerModal
        visible={digiLocker.consentPage !== undefined}
        url={digiLocker.consentPage ?? ''}
        webUrl={pan.portal}
        onSuccess={digiLocker.consented}
        handleClose={digiLocker.close}
      />
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  text: { fontSize: fontSizes.fs13, lineHeight: Matrics.ms(21) },
  centred: { textAlign: 'center' },
  name: { fontFamily: fontFamily.GoogleSans.Bold },
  button: { width: '100%' },
});
