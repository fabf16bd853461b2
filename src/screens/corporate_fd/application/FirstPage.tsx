/*
 * Puts the sections of the first page together and decides when the investor may go on. The
 * sections edit the shared application themselves, so this component only waits for the data, runs
 * the check on Continue, and leads to the section at fault. Each section that can be at fault is
 * wrapped in a View that reports its place, which show uses later. While the check runs, FormPage
 * is held, which dismisses the keyboard and shows the loader.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOneRun } from '../../../core/store/useOneRun';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Popup } from '../../../theme/Popup';
import { SkeletonFlash } from '../../../theme/controls/SkeletonFlash';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Trouble } from '../../../theme/controls/Trouble';
import { Card } from '../parts/Card';
import { CFDButton } from '../parts/CFDButton';
import { HeaderText } from '../parts/HeaderText';
import { useSections } from '../parts/useSections';
import { BankDetails } from './BankDetails';
import { DepositSummary } from './DepositSummary';
import { firstPageFault } from './faults';
import { FetchedNote } from './FetchedNote';
import { FormPage } from './FormPage';
import { useDepositForm } from './InvestCFDContext';
import { InvestorCard } from './InvestorCard';

/** The investor checks what is known of him, names his bank account, and sees the deposit once more. */
export function FirstPage() {
  const { t } = useTranslation();
  const { application, deposit, investor, account, setPage } = useDepositForm();
  const { run, isRunning } = useOneRun();
  const { page, place, show } = useSections<'email' | 'deposit' | 'bank'>();
  // A count and not a flag, so that every failed attempt is a change: a second fault in the e-mail
  // address goes from 1 to 2, where a flag would stay true.
  const [emailFlashes, setEmailFlashes] = useState(0);
  // Only an undefined list means that the banks are still awaited. An empty one lets the investor
  // press Continue, and a new account needs no list at all.
  const hasBank = investor.banks !== undefined || application.isAddingBank;
  const isReady = application.client !== undefined && hasBank && application.panCheck !== 'running';

  // The bank has to be settled first, and the check works on what settleBank returns, because the
  // application of this render may be older. Without a fault the page changes at once; otherwise
  // the message comes up, the section is shown, and only the e-mail address flashes as well.
  async function goOn() {
    const fault = firstPageFault(await account.settleBank(), deposit);
    if (!fault) return setPage(2);
    Popup.error(t(fault.message));
    show(fault.section);
    if (fault.section === 'email') setEmailFlashes(count => count + 1);
  }

  return (
    <FormPage {...page} isHeld={isRunning}>
      <View style={styles.pan}>
        <HeaderText txt={t(i18Key.ENTER_DETAILS_BELOW)} noMargin />
        <HeaderText SubSection txt={t(i18Key.PAN_CARD_NUMBER)} isRequired noMargin />
        <PanBox />
        <FetchedNote />
      </View>
      {investor.hasFailed && <Trouble retry={investor.retry} />}
      <View onLayout={place('email')}>
        <InvestorCard emailFlashes={emailFlashes} />
      </View>
      <View onLayout={place('bank')}>
        <BankDetails />
      </View>
      <View onLayout={place('deposit')}>
        <DepositSummary {...deposit} />
      </View>
      <CFDButton txt={t(i18Key.CONTINUE)} disabled={!isReady} onPress={() => run(goOn)} style={styles.button} />
    </FormPage>
  );
}

/**
 * Shows the PAN with the state of its check beside it. A client without a number gets dashes, and
 * an empty text counts as none; the placeholder bar is only for a client who isn't loaded yet.
 */
function PanBox() {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  const { client, panCheck } = useDepositForm().application;
  return (
    <Card>
      <View style={styles.box}>
        {client ? (
          <Text style={[styles.number, { color: theme.fontColor }]}>{client.PanNo || '- - -'}</Text>
        ) : (
          <SkeletonFlash width={Matrics.s(110)} />
        )}
        {panCheck === 'running' && (
          <View role="status" style={styles.check}>
            <ActivityIndicator size="small" color={accent} />
            <Text style={[styles.note, { color: theme.cardTitles }]}>{`${t(i18Key.VALIDATING_PAN)}...`}</Text>
          </View>
        )}
      </View>
    </Card>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * 'space-between' holds the number at the left and pushes the running check to the right edge.
 */
const styles = StyleSheet.create({
  pan: { gap: Matrics.ms(8) },
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs15 },
  check: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6) },
  note: { fontSize: fontSizes.fs12 },
  button: { width: '70%' },
});
