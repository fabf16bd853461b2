import { ScrollView, StyleSheet } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { recordOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { openDialer, openEmail } from '../../../core/utils/device';
import { textOf } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { InfoCard } from './InfoCard';

/** Who looks after the client, and how to reach him. */
export function RMDetails() {
  const { t } = useTranslation();
  const profile = useSelector(({ Home }) => recordOf(Home.clientProfileInfo)?.ClientProfileDetail);
  const { RMName, RMMobileNo, RMEmailId } = profile ?? {};
  return (
    <RootView>
      <DefaultHeader label={t(i18Key.RM_DETAILS)} handleBack={() => pop()} />
      <ScrollView contentContainerStyle={styles.page}>
        <InfoCard
          rows={[
            { title: t(i18Key.NAME), info: RMName },
            { title: t(i18Key.MOBILE), info: textOf(RMMobileNo) || '-', onPressText: () => openDialer(RMMobileNo) },
            { title: t(i18Key.EMAIL), info: RMEmailId || '-', onPressText: () => openEmail(RMEmailId) },
          ]}
        />
      </ScrollView>
    </RootView>
  );
}

const styles = StyleSheet.create({ page: { padding: Matrics.ms(15) } });
