import { goBack } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { MyProfileComponent } from './MyProfileComponent';

/** The profile as a page of its own, from the client's picture on the dashboard. */
export function MyProfile() {
  const { t } = useTranslation();
  return <MyProfileComponent header={<DefaultHeader label={t(i18Key.HEADERS.PROFILE)} handleBack={goBack} />} />;
}
