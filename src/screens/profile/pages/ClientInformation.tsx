import { ScrollView, StyleSheet } from 'react-native';
import type { ClientProfileDetail } from '../../../core/api/families/profileRecords';
import { pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { copyText } from '../../../core/utils/device';
import { textOf } from '../../../core/utils/texts';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Trouble } from '../../../theme/controls/Trouble';
import { InfoCard } from './InfoCard';

type Row = { title: string; info: (client: ClientProfileDetail) => string | null | undefined; canCopy?: true };

const PAGES = {
  PersonalInformation: {
    header: i18Key.ACCOUNT_INFORMATION,
    rows: [
      { title: i18Key.NAME, info: client => client.ClientName, canCopy: true },
      { title: i18Key.PAN, info: client => client.PanNo, canCopy: true },
      { title: i18Key.DOB, info: client => Validator.momentFormat(client.Dob) },
    ],
  },
  ContactInformation: {
    header: i18Key.CONTACT_INFORMATION,
    rows: [
      { title: i18Key.ADDRESS, info: client => client.PrimaryAddress },
      { title: i18Key.MOBILE, info: client => textOf(client.PrimaryMobileNo), canCopy: true },
      { title: i18Key.EMAIL, info: client => client.PrimaryEmailId, canCopy: true },
    ],
  },
} satisfies Record<string, { header: string; rows: Row[] }>;

/** What the distributor knows of the client who is signed in, whichever members are selected. */
export function ClientInformation({ route }: { route: { name: keyof typeof PAGES } }) {
  const { t } = useTranslation();
  const clientId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const siteId = useSelector(siteIdOf);
  const profile = useLookUp(home.getAccountInfoRequest({ params: { clientId, siteId } }));
  const client = profile.answer?.ClientProfileDetail ?? {};
  const { header, rows }: { header: string; rows: Row[] } = PAGES[route.name];

  return (
    <RootView loading={profile.loading}>
      <DefaultHeader label={t(header)} handleBack={() => pop()} />
      <ScrollView contentContainerStyle={styles.page}>
        {profile.trouble ? (
          <Trouble text={profile.trouble} retry={profile.retry} />
        ) : (
          <InfoCard
            rows={rows.map(({ title, info, canCopy }) => {
              const text = info(client);
              return { title: t(title), info: text, onPressText: canCopy && text ? () => copyText(text) : undefined };
            })}
          />
        )}
      </ScrollView>
    </RootView>
  );
}

const styles = StyleSheet.create({ page: { padding: Matrics.ms(15) } });
