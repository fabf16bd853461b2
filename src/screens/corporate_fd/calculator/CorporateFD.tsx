import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { Popup } from '../../../theme/Popup';
import { HeaderText } from '../parts/HeaderText';
import { useSections } from '../parts/useSections';
import { AboutCorporateFD } from './AboutCorporateFD';
import { CorporateFDCalculator } from './CorporateFDCalculator';
import { CorporateFDInfoCard } from './CorporateFDInfoCard';
import { InvestInCorporateFD } from './InvestInCorporateFD';
import { useDeposit } from './useDeposit';

/** Corporate deposits in the client's market: works out what one earns, and leads to its application. */
export function CorporateFD() {
  const { t } = useTranslation();
  const deposit = useDeposit();
  const [memberFlashes, setMemberFlashes] = useState(0);
  const { page, place, show } = useSections<'calculator'>();

  function invest() {
    const { member, summary } = deposit;
    if (!summary) return;
    if (member) return navigate('InvestCFD', { DepositSummary: summary, ClientId: member.ID });
    Popup.error(t(i18Key.PLEASE_SELECT_FAMILY_MEMBER));
    show('calculator');
    setMemberFlashes(count => count + 1);
  }

  return (
    <FormScroll {...page} contentContainerStyle={styles.page}>
      <InvestInCorporateFD />
      <View onLayout={place('calculator')}>
        <CorporateFDCalculator {...deposit} memberFlashes={memberFlashes} />
      </View>
      <CorporateFDInfoCard {...deposit} onInvestPress={invest} />
      <View>
        <HeaderText txt="What is a Corporate Fixed Deposit (FD)?" />
        <AboutCorporateFD />
      </View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { gap: Matrics.ms(16), padding: Matrics.ms(14), paddingBottom: Matrics.ms(30) } });
