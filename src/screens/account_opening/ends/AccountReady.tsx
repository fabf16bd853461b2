import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Navigation } from '../../../core/navigation/Navigation';
import { openFile, saveAsset } from '../../../core/platform/files';
import { currentState, dispatch } from '../../../core/store/current';
import { overlayWhite } from '../../../core/utils/colours';
import { i18Key, useTranslation } from '../../../i18n';
import { forgetClient } from '../../../session/forgetClient';
import { siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { Icon } from '../../../theme/controls/Icon';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { Popup } from '../../../theme/Popup';
import { useLook } from '../../../theme/useLook';
import { AppName } from './AppName';
import { ContactUs } from './ContactUs';
import { FoundAccount } from './FoundAccount';
import { Oops } from './Oops';
import type { EndPageParams } from './openEndPage';

const LETTER = 'NSE-IIM-Remap-Mail.docx';
/** Milliseconds for the loader to go before the document comes up. */
const PAUSE = 500;

/** The colours of the site, which the page outlives. */
function siteColors() {
  const site = siteRecord(currentState());
  return { primary: site?.primaryColor ?? COLORS.PRIMARY, secondary: site?.secondaryColor ?? COLORS.SECONDARY };
}

async function signOut() {
  await forgetClient();
  dispatch(session.getAppDataRequest({ siteId: CONST.MAIN_SITE_ID }));
  dispatch(session.setIsCommonLoading(false));
}

/** The end of account opening on the site whose clients sign in anew: the mail with their credentials is on its way. */
export function AccountReady({ route }: { route: { params?: EndPageParams } }) {
  const { t } = useTranslation();
  const { theme } = useLook();
  const [{ primary, secondary }] = useState(siteColors);
  const [copying, setCopying] = useState(false);
  const { isIINAlready, isActive, tradeCode = '' } = route.params ?? {};
  const isInactive = isIINAlready && !isActive;
  useEffect(() => void signOut(), []);

  async function saveLetter() {
    setCopying(true);
    const uri = await saveAsset(require('../../../Assets/NSE-IIM-Remap-Mail.docx'), LETTER).catch(() => undefined);
    setCopying(false);
    if (!uri) return Popup.error('Failed to save the file.');
    setTimeout(() => openFile(uri).catch(() => Popup.success('File Download successfully')), PAUSE);
  }

  const color = { color: theme.fontColor };
  const box = (content: ReactNode) => (
    <View style={[styles.box, { backgroundColor: overlayWhite(primary, CONST.OVERLAY_85) }]}>{content}</View>
  );

  return (
    <RootView loading={copying}>
      <ScrollView contentContainerStyle={styles.page}>
        {isInactive ? (
          <Oops />
        ) : (
          <>
            <Icon source={IMAGES.ACCOUNT_READY} size={Matrics.ms(200)} />
            <Text role="heading" style={styles.thanks}>
              {t(i18Key.THANK_YOU)}
            </Text>
            <Text style={[styles.centred, color]}>{t(isIINAlready ? i18Key.ACCOUNT_READY : i18Key.ACCOUNT_WILL_ACTIVE_SOON)}</Text>
          </>
        )}
        {isIINAlready ? (
          <>
            {box(
              <FoundAccount
                color={COLORS.BLACK}
                isActive={isActive}
                code={<Text style={[styles.code, { color: primary }]}>{tradeCode}</Text>}
                app={<AppName primary={primary} secondary={secondary} />}
              />,
            )}
            <Text style={[styles.centred, color]}>We have sent you welcome e-mail with Login credentials</Text>
          </>
        ) : (
          <>
            {box(<Text style={styles.note}>{t(i18Key.RECEIVE_EAMIL_FATCA_MSG)}</Text>)}
            {box(<Text style={styles.note}>{t(i18Key.WELCOME_EMAIL_MSG)}</Text>)}
          </>
        )}
        <CustomButton
          label={t(i18Key.HEADERS.SIGN_IN)}
          onPress={() => Navigation.reset(0, [{ name: 'Splash' }])}
          customStyle={[styles.button, { backgroundColor: primary }]}
        />
        {!isIINAlready && (
          <CustomButton label={t(i18Key.DOWNLOAD_FILE)} onPress={saveLetter} customStyle={[styles.button, styles.download]} />
        )}
      </ScrollView>
      {isInactive && <ContactUs initialY={Matrics.vs(400)} />}
    </RootView>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(16), padding: Matrics.ms(24) },
  thanks: { color: COLORS.GREEN_4, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs26 },
  centred: { textAlign: 'center' },
  box: { alignSelf: 'stretch', padding: Matrics.ms(16), borderRadius: Matrics.ms(10) },
  note: { textAlign: 'center', color: COLORS.BLACK },
  code: { fontFamily: fontFamily.GoogleSans.Bold },
  button: { width: '100%' },
  download: { backgroundColor: COLORS.GREEN },
});
