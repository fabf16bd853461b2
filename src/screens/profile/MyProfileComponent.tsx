import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Navigation, navigate, type PlainRoute } from '../../core/navigation/Navigation';
import { appInfo } from '../../core/platform/appInfo';
import { updates } from '../../core/platform/updates';
import { currentState } from '../../core/store/current';
import { recordOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { openEmail } from '../../core/utils/device';
import { i18Key, useTranslation } from '../../i18n';
import { ContactUsBottomSheet } from '../../session/ContactUsBottomSheet';
import { siteId, siteRecord } from '../../session/selectors';
import { CONST, IMAGES, Matrics, typography } from '../../theme';
import { RootView } from '../../theme/controls/RootView';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { useOpenAccount } from '../account_opening/useOpenAccount';
import { ProfileImage } from '../dashboard/ProfileImage';
import { UpdatedDate } from '../dashboard/UpdatedDate';
import { accountDeletionMail } from './accountDeletionMail';
import { Block } from './Block';
import { ConfirmationModal } from './ConfirmationModal';
import { DisplaySwitches } from './DisplaySwitches';
import { FamilyMembersList } from './FamilyMembersList';
import { LandingPages } from './LandingPages';
import { SubPointSections } from './SubPointSections';
import { useProfilePicture } from './useProfilePicture';

/** The one site whose clients can ask to have their account deleted. */
const SITE_WITH_DELETION = 459;

const opens = (route: PlainRoute) => () => navigate(route);

/** Everything about the client's account: who he is, whose holdings are shown and how, and the way out. */
export function MyProfileComponent({ header }: { header?: ReactNode }) {
  const { t, i18n } = useTranslation();
  const { theme } = useLook();
  const site = useSelector(siteRecord);
  const canDelete = useSelector(state => siteId(state) === SITE_WITH_DELETION);
  const hasNoAccount = useSelector(({ Home }) => Array.isArray(Home.clientUccList) && Home.clientUccList.length === 0);
  const canOpenAccount = hasNoAccount && Boolean(site?.ExchangeId && site.IsSignUpEnable && CONST.MAIN_SITE_ID);
  const account = useOpenAccount();
  const [contacts, setContacts] = useState(false);
  const [leaves, setLeaves] = useState(false);
  const language = i18n.language ?? CONST.LANGUAGES.ENGLISH.CODE;

  return (
    <RootView loading={account.waiting}>
      {header}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Identity />
        <Block>
          <FamilyMembersList />
          <SubPointSections ImageSource={IMAGES.PROFILE} label={t(i18Key.ACCOUNT_INFORMATION)} onPress={opens('PersonalInformation')} />
          <SubPointSections ImageSource={IMAGES.CONTACT} label={t(i18Key.CONTACT_INFORMATION)} onPress={opens('ContactInformation')} />
          <LandingPages />
          <SubPointSections ImageSource={IMAGES.INVESTMENT} label={t(i18Key.INVESTMENT_ACCOUNT)} onPress={opens('InvestmentAccount')} />
          <SubPointSections ImageSource={IMAGES.CONTACT} label={t(i18Key.RM_DETAILS)} onPress={opens('RMDeatils')} />
          <DisplaySwitches />
          <SubPointSections ImageSource={IMAGES.MANDATE} label={t(i18Key.MANDATE)} onPress={opens('MandateList')} />
          <SubPointSections ImageSource={IMAGES.REPORT} label={t(i18Key.REPORTS)} onPress={opens('Reports')} />
          {canOpenAccount && <SubPointSections ImageSource={IMAGES.ACCOUNT} label={t(i18Key.OPEN_ACCOUNT)} onPress={account.openAccount} />}
          <SubPointSections
            ImageSource={IMAGES.LANGUAGE}
            label={t(i18Key.HEADERS.LANGUAGE)}
            languageName={t(i18Key.LANGUAGE_NAMES[language])}
            onPress={opens('Languages')}
          />
          <SubPointSections ImageSource={IMAGES.RESET} label={t(i18Key.RESET_PASSWORD)} onPress={opens('ResetPassword')} />
          <SubPointSections ImageSource={IMAGES.RISK_PROFILE} label={t(i18Key.RISK_PROFILES)} onPress={opens('RiskProfiles')} />
        </Block>
        {site?.IsShowContactSupport && (
          <Block>
            <SubPointSections ImageSource={IMAGES.CUSTOMER_SUPPORT} label={t(i18Key.CONTACT_SUPPORT)} onPress={() => setContacts(true)} />
          </Block>
        )}
        {canDelete && (
          <Block>
            <SubPointSections isFarewell ImageSource={IMAGES.DELETEACCOUNT} label={t(i18Key.ACCOUNT_DELETE)} onPress={askForDeletion} />
          </Block>
        )}
        <Block>
          <SubPointSections isFarewell ImageSource={IMAGES.LOGOUT} label={t(i18Key.LOGOUT)} onPress={() => setLeaves(true)} />
        </Block>
        <View style={styles.end}>
          <UpdatedDate />
          <Text style={[styles.version, { color: theme.fontColor }]}>
            {`App Version: ${appInfo.version}${updates.label ? ` (${updates.label})` : ''}`}
          </Text>
        </View>
      </ScrollView>
      <ContactUsBottomSheet isVisible={contacts} onRequestClose={() => setContacts(false)} />
      <ConfirmationModal
        visible={leaves}
        msg={t(i18Key.LOGOUT_MESSAGE)}
        label1={t(i18Key.CANCEL)}
        label2={t(i18Key.LOGOUT)}
        onHideModal={() => setLeaves(false)}
        onClick={() => Navigation.reset(0, [{ name: 'Logout' }])}
      />
    </RootView>
  );
}

function Identity() {
  const { theme } = useLook();
  const name = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.CLIENTNAME);
  const email = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.EMAIL);
  const { busy, change } = useProfilePicture();
  return (
    <View style={styles.identity}>
      <ProfileImage showEditIcon disabled={busy} onPress={change} />
      <View style={styles.names}>
        <Text selectable style={[styles.name, { color: theme.nameText }]}>
          {name}
        </Text>
        <Text selectable style={[styles.email, { color: theme.investmentOptions }]}>
          {email}
        </Text>
      </View>
    </View>
  );
}

function askForDeletion() {
  const { subject, body } = accountDeletionMail(currentState());
  return openEmail(siteRecord(currentState())?.Email, subject, body);
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  content: { gap: Matrics.ms(14), paddingHorizontal: Matrics.ms(15), paddingTop: Matrics.ms(16), paddingBottom: Matrics.ms(24) },
  identity: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(16) },
  names: { flex: 1, gap: Matrics.ms(4) },
  name: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs18 },
  email: { fontSize: fontSizes.fs13 },
  end: { alignItems: 'center' },
  version: { textAlign: 'center', fontSize: fontSizes.fs12 },
});
