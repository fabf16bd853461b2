/*
 * Asks for the client's occupation, income, source of funds and nature of business, with choices
 * from the lists that the form's context offers. The chosen row is stored whole, because the
 * checks and the body sent to the issuer need its text as well as its code. A choice that stands
 * for "other" opens a text field beneath it. Whether the nature of business can be chosen at all
 * is left to businessOf.
 */
import { View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { Card } from '../parts/Card';
import { ClientInfoChoice } from '../parts/ClientInfoChoice';
import { ClientInfoField } from '../parts/ClientInfoField';
import { HeaderText } from '../parts/HeaderText';
import { businessOf } from './application';
import { useDepositForm } from './InvestCFDContext';
import { OTHER_NATURE_OF_BUSINESS_ID, OTHER_OCCUPATION_CODE, OTHER_SOURCE_OF_FUNDS_CODE } from './options';

/** What the client lives on, and where the deposited money comes from. */
export function OccupationDetailsCard() {
  const { t } = useTranslation();
  const { application, change, offered } = useDepositForm();
  const { occupation, annualIncome, sourceOfFunds, natureOfBusiness } = application;
  const { lists } = offered;
  // This is undefined unless the occupation's code is 'SE'. A nature chosen earlier stays in the
  // application, so the last text field must test `business` and not natureOfBusiness. With 'SE'
  // and a nature of '10' that field shows; a change to occupation '08' hides it and opens the
  // occupation's own.
  const business = businessOf(application);
  return (
    <View>
      <HeaderText txt={t(i18Key.OCCUPATION_DETAILS)} />
      <Card>
        <ClientInfoChoice
          label={t(i18Key.OCCUPASSION)}
          isRequired
          dropdownData={lists.occupations}
          labelField="Details"
          valueField="Code"
          selectedValue={occupation?.Code}
          onSelectItem={row => change({ occupation: row })}
        />
        {occupation?.Code === OTHER_OCCUPATION_CODE && <Other label={t(i18Key.SPECIFY_OTHER_OCCUPATION)} field="otherOccupation" />}
        <ClientInfoChoice
          label={t(i18Key.ANNUAL_INCOME)}
          isRequired
          dropdownData={lists.annualIncomes}
          labelField="Name"
          valueField="ID"
          selectedValue={annualIncome?.ID}
          onSelectItem={row => change({ annualIncome: row })}
        />
        <ClientInfoChoice
          label={t(i18Key.SOURCE_OF_FUNDS)}
          isRequired
          dropdownData={lists.sourcesOfFunds}
          labelField="Details"
          valueField="ID"
          selectedValue={sourceOfFunds?.ID}
          onSelectItem={row => change({ sourceOfFunds: row })}
        />
        {sourceOfFunds?.Code === OTHER_SOURCE_OF_FUNDS_CODE && (
          <Other label={t(i18Key.SPECIFY_OTHER_SOURCE_OF_FUNDS)} field="otherSourceOfFunds" />
        )}
        <ClientInfoChoice
          label={t(i18Key.NATURE_OF_BUSINESS)}
          isRequired
          disabled={!business}
          dropdownData={lists.naturesOfBusiness}
          labelField="ValuesDetails"
          valueField="$id"
          selectedValue={natureOfBusiness?.$id}
          onSelectItem={row => change({ natureOfBusiness: row })}
        />
        {business?.nature?.$id === OTHER_NATURE_OF_BUSINESS_ID && (
          <Other label={t(i18Key.SPECIFY_OTHER_NATURE_OF_BUSINESS)} field="otherNatureOfBusiness" />
        )}
      </Card>
    </View>
  );
}

/**
 * The same key is read and written, and its type admits just the three texts that start as ''. A
 * text outlives its hidden field, but is sent only while the matching choice stands.
 */
function Other({ label, field }: { label: string; field: 'otherOccupation' | 'otherSourceOfFunds' | 'otherNatureOfBusiness' }) {
  const { application, change } = useDepositForm();
  return (
    <ClientInfoField label={label} isRequired maxLength={25} value={application[field]} onChangeText={text => change({ [field]: text })} />
  );
}
