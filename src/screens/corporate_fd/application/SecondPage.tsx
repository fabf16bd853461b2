/*
 * Lays out the second page of the application and sends it when the client presses the pay button.
 * The cards and questions write into the shared application, and `pay` checks it as a whole before
 * anything is submitted. Each part that can be at fault reports its position through `place`,
 * under the same name that a fault carries, so `show` can lead the client there. The KYC and
 * nominee parts appear only when the application calls for them.
 */
import { StyleSheet, View } from 'react-native';
import { DEPOSITOR_WISH_TO_NOMINATE } from '../../../core/utils/finance';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { Popup } from '../../../theme/Popup';
import { Trouble } from '../../../theme/controls/Trouble';
import { rupees } from '../calculator/depositSummary';
import { CFDButton } from '../parts/CFDButton';
import { HeaderText } from '../parts/HeaderText';
import { useSections } from '../parts/useSections';
import { Acknowledgement } from './Acknowledgement';
import { AddressCard } from './AddressCard';
import { EKYCBlock } from './EKYCBlock';
import { applicationFault } from './faults';
import { FetchedNote } from './FetchedNote';
import { FormPage } from './FormPage';
import { useDepositForm } from './InvestCFDContext';
import { NomineeCard } from './NomineeCard';
import { OccupationDetailsCard } from './OccupationDetailsCard';
import { MARITAL_STATUSES, NOMINATION, POLITICAL_EXPOSURES } from './options';
import { Question } from './Question';

/** What else the issuer needs to know, and the way to the payment. */
export function SecondPage() {
  const { t } = useTranslation();
  const { application, change, deposit, offered, kyc, submission } = useDepositForm();
  const { hasCheckedDeposit, hasAcceptedTerms } = application;
  // These names must cover the sections that applicationFault returns; a new section there needs a
  // name here and a View that is placed under it.
  const { page, place, show } = useSections<'kyc' | 'address' | 'nominee' | 'occupation' | 'terms'>();

  function pay() {
    // Only the first fault is told, so a client with several meets them one press at a time.
    const fault = applicationFault(application);
    // The return keeps a faultless application from running on into the lines that tell a fault;
    // `void` drops the result of submit.
    if (!fault) return void submission.submit();
    Popup.error(t(fault.message));
    if (fault.section === 'kyc') kyc.setFault(t(fault.message));
    // The button is disabled until both boxes are ticked, so 'terms' isn't expected from a press.
    // The other sections are on the page whenever their fault arises: 'kyc' needs a refused PAN
    // check and 'nominee' a wish to nominate, the same conditions that draw them.
    return show(fault.section);
  }

  return (
    <FormPage {...page}>
      <View style={styles.head}>
        <HeaderText txt={t(i18Key.DEPOSITOR_DETAILS)} noMargin />
        <FetchedNote />
      </View>
      {offered.hasFailed && <Trouble retry={offered.retry} />}
      {application.panCheck === 'refused' && (
        <View onLayout={place('kyc')}>
          <EKYCBlock />
        </View>
      )}
      <Question
        label={t(i18Key.MARITAL_STATUS)}
        options={MARITAL_STATUSES}
        chosen={application.maritalStatus}
        onChoose={maritalStatus => change({ maritalStatus })}
      />
      <Question
        label={t(i18Key.WANT_NOMINEETo_ADD_NOMINEE)}
        options={NOMINATION}
        chosen={application.nomination}
        onChoose={nomination => change({ nomination })}
      />
      <View onLayout={place('address')}>
        <AddressCard />
      </View>
      {application.nomination === DEPOSITOR_WISH_TO_NOMINATE.YES && (
        <View onLayout={place('nominee')}>
          <NomineeCard />
        </View>
      )}
      <View onLayout={place('occupation')}>
        <OccupationDetailsCard />
      </View>
      <Question
        isBoxed
        label={t(i18Key.ARE_YOU_POLITICALLY_EXPOSED_PERSON)}
        options={POLITICAL_EXPOSURES}
        chosen={application.politicalExposure}
        onChoose={politicalExposure => change({ politicalExposure })}
      />
      <View onLayout={place('terms')}>
        <Acknowledgement
          label={t(i18Key.CHECK_DEPOSIT_DETAILS)}
          isChecked={hasCheckedDeposit}
          onPress={() => change({ hasCheckedDeposit: !hasCheckedDeposit })}
        />
        <Acknowledgement
          label={t(i18Key.ACKNOWLEDGE_TERMS_AND_CONDITIONS_REFUND_CANCELLATION)}
          isChecked={hasAcceptedTerms}
          onPress={() => change({ hasAcceptedTerms: !hasAcceptedTerms })}
        />
      </View>
      <CFDButton
        txt={`${t(i18Key.PAY)} ${rupees(deposit.DepositAmount)}`}
        disabled={!hasCheckedDeposit || !hasAcceptedTerms}
        isLoading={submission.isSubmitting}
        onPress={pay}
        style={styles.button}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ head: { gap: Matrics.ms(8) }, button: { width: '70%' } });
