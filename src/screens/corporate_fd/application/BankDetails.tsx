/*
 * Lets the investor use a recorded bank account or enter a new one, and writes what he enters
 * through the account part of the shared form. The three rows read the same bank from there, so
 * they need no props beyond the loading state. BankDetails sets their order and switches between
 * the two ways; each row then picks the control that fits the state of the bank.
 */
import { View } from 'react-native';
import { joined, textOf } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES } from '../../../theme';
import { Beside } from '../parts/Beside';
import { Card } from '../parts/Card';
import { CFDButton } from '../parts/CFDButton';
import { ClientInfoChoice } from '../parts/ClientInfoChoice';
import { ClientInfoField } from '../parts/ClientInfoField';
import { ClientInfoItem } from '../parts/ClientInfoItem';
import { HeaderText } from '../parts/HeaderText';
import { ifscState, isAccountNumber } from './bank';
import { useDepositForm } from './InvestCFDContext';
import { ACCOUNT_TYPES } from './options';
import { useLabels } from './useLabels';

/**
 * Stands as the error under the locked type field when bank.isOtherAccount is set.
 */
const NOT_PAID_TO = 'Only a savings or current account can be used';

/** The account that the interest goes to: one of the client's, or a new one. For that the IFSC comes first, as it tells the rest. */
export function BankDetails() {
  const { t } = useTranslation();
  const { application, account, investor } = useDepositForm();
  const { isAddingBank } = application;
  // A new account has nothing to wait for. Otherwise the rows are loading until the list of banks
  // is there; an empty list counts as loaded.
  const isLoading = !isAddingBank && !investor.banks;
  // The order is for a recorded account: name, number, branch. For a new one it is reversed, which
  // puts the IFSC on top. The keys let React move the rows instead of taking one for another.
  const rows = [<BankName key="name" />, <Account key="account" isLoading={isLoading} />, <Branch key="branch" isLoading={isLoading} />];
  // The button is disabled while ifscState says 'running', so the switch between new and recorded
  // account can't happen in the middle of that.
  return (
    <View>
      <HeaderText txt={t(i18Key.BANK_DETAILS)} />
      <Card>
        {isAddingBank ? rows.toReversed() : rows}
        <CFDButton
          txt={t(isAddingBank ? i18Key.CANCEL : i18Key.ADD_BANK_ONLY)}
          icon={isAddingBank ? IMAGES.CROSS_ICON : IMAGES.PLUS}
          disabled={ifscState(account.bank) === 'running'}
          onPress={account.toggleNewBank}
        />
      </Card>
    </View>
  );
}

/**
 * Takes one of three forms: a text field for a new account, plain text when there is nothing to
 * choose, or a list of the client's accounts.
 */
function BankName() {
  const { t } = useTranslation();
  const { application, account, investor } = useDepositForm();
  const { bank, editBank, chooseBank } = account;
  const label = t(i18Key.BANK_NAME);
  if (application.isAddingBank) {
    return (
      <ClientInfoField
        label={label}
        isRequired
        value={bank.BankName ?? ''}
        onChangeText={BankName => editBank({ BankName })}
        placeholder={t(i18Key.ENTER_BANK_NAME)}
      />
    );
  }
  // No list yet shows as loading, and a list of none or one shows as plain text. From two accounts
  // on there is a choice.
  if (!investor.banks || investor.banks.length < 2) {
    return <ClientInfoItem title={label} isRequired info={bank.BankName} isLoading={!investor.banks} />;
  }
  // The account number is turned into text because it serves as the value that is compared. The
  // selection goes by recordedAccno, since accno itself can be edited in the field below and might
  // then match no entry.
  return (
    <ClientInfoChoice
      label={label}
      isRequired
      lines={2}
      dropdownData={investor.banks.map(own => ({ ...own, accno: textOf(own.accno), label: joined([own.BankName, own.accno], ' - ') }))}
      // Two accounts at one bank can carry the same id.
      valueField="accno"
      selectedValue={bank.recordedAccno}
      onSelectItem={chooseBank}
    />
  );
}

function Account({ isLoading }: { isLoading: boolean }) {
  const { t } = useTranslation();
  const { bank, editBank } = useDepositForm().account;
  const types = useLabels(ACCOUNT_TYPES);
  // An empty number isn't marked as wrong, so the error appears only once something has been typed
  // or filled in.
  const isWrong = Boolean(bank.accno) && !isAccountNumber(bank.accno);
  return (
    <Beside>
      {bank.isOtherAccount ? (
        <ClientInfoField label={t(i18Key.ACCT_TYPE)} isRequired editable={false} value="-" errorMessage={NOT_PAID_TO} />
      ) : (
        <ClientInfoChoice
          label={t(i18Key.ACCT_TYPE)}
          isRequired
          placeholder={t(i18Key.SELECT)}
          dropdownData={isLoading ? undefined : types}
          selectedValue={types.find(({ value }) => value === bank.accountType)?.value}
          onSelecteValue={accountType => editBank({ accountType })}
        />
      )}
      <ClientInfoField
        label={t(i18Key.ACCOUNT_NUMBER)}
        isRequired
        value={bank.accno ?? ''}
        onChangeText={text => editBank({ accno: text.trim().replaceAll('.', '') })}
        placeholder={t(i18Key.ENTER_ACCOUNT_NUMBER)}
        keyboardType="number-pad"
        maxLength={25}
        errorMessage={isWrong ? t(i18Key.VALIDATIONS.ENTER_VALID_BANK_ACCNO) : undefined}
        isLoading={isLoading}
      />
    </Beside>
  );
}

function Branch({ isLoading }: { isLoading: boolean }) {
  const { t } = useTranslation();
  const { bank, editBank, editIFSC } = useDepositForm().account;
  // Has an entry for each state that is looked up through ifscState. 'empty' and 'known' show
  // nothing, while 'running' borrows the place of the error for its waiting text.
  const messages = { empty: undefined, known: undefined, running: t(i18Key.LOADER), unknown: t(i18Key.VALIDATIONS.ENTER_VALID_BANK_IFSC) };
  return (
    <Beside>
      <ClientInfoField
        label={t(i18Key.IFSC)}
        isRequired
        value={bank.IFSCCode ?? ''}
        onChangeText={editIFSC}
        placeholder={t(i18Key.ENTER_IFSC_CODE)}
        autoCapitalize="characters"
        numberLength={11}
        errorMessage={messages[ifscState(bank)]}
        isLoading={isLoading}
      />
      <ClientInfoField
        label={t(i18Key.BRANCH_NAME)}
        isRequired
        value={bank.BranchName ?? ''}
        onChangeText={BranchName => editBank({ BranchName })}
        placeholder={t(i18Key.ENTER_BRANCH_NAME)}
        isLoading={isLoading}
      />
    </Beside>
  );
}
