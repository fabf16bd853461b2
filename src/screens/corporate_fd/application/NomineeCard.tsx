/*
 * Draws the form in which the client names who receives the deposit, either by picking somebody on
 * file or by typing in a new person. The values live in the application of the form's context, and
 * both components read them there and write them back through `change`. The flag isAddingNominee
 * decides which of two drafts is shown and edited, and toggling it leaves both as they were. A row
 * picked from the list goes through nomineeFrom and fills the fields, where it can still be
 * corrected.
 */
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES } from '../../../theme';
import { Beside } from '../parts/Beside';
import { Card } from '../parts/Card';
import { CFDButton } from '../parts/CFDButton';
import { ClientInfoChoice } from '../parts/ClientInfoChoice';
import { ClientInfoDate } from '../parts/ClientInfoDate';
import { ClientInfoField } from '../parts/ClientInfoField';
import { nomineeOf, type Nominee } from './application';
import { useDepositForm } from './InvestCFDContext';
import { nomineeFrom } from './nomineeFrom';
import { NOMINEE_TITLES } from './options';
import { useLabels } from './useLabels';

/** Who receives the deposit if the client can't: somebody on file, or a new person. */
export function NomineeCard() {
  const { t } = useTranslation();
  const { application, change, offered } = useDepositForm();
  const { isAddingNominee } = application;
  // An absent list and an empty one differ here. Without a list areOnFile stays true until the
  // fetch fails, while an empty list makes it false at once and leaves only the button that adds a
  // person.
  const { nominees, relations } = offered.lists;
  /** Or they are still on their way. */
  const areOnFile = nominees ? nominees.length > 0 : !offered.hasFailed;
  return (
    <Card>
      {!isAddingNominee && areOnFile && (
        <ClientInfoChoice
          label={t(i18Key.NOMINEE)}
          isRequired
          dropdownData={nominees}
          labelField="NomineeName"
          valueField="NomineeName"
          selectedValue={application.knownNominee?.recordedName}
          onSelectItem={row => change({ knownNominee: nomineeFrom(row, relations) })}
        />
      )}
      {(isAddingNominee || areOnFile) && <NomineeFields />}
      <CFDButton
        txt={t(isAddingNominee ? i18Key.CANCEL : i18Key.ADD_NOMINEE)}
        icon={isAddingNominee ? IMAGES.CROSS_ICON : IMAGES.PLUS}
        onPress={() => change({ isAddingNominee: !isAddingNominee })}
      />
    </Card>
  );
}

function NomineeFields() {
  const { t } = useTranslation();
  const { application, change, offered } = useDepositForm();
  const titles = useLabels(NOMINEE_TITLES);
  const { nominees, relations } = offered.lists;
  const nominee = nomineeOf(application);
  // Only the person on file has to wait for the list; a new one can be typed in at once.
  const isLoading = !application.isAddingNominee && !nominees;
  // The flag and the drafts come from the application that `change` hands to the callback, not
  // from this rendering. The part is merged in: a title of 'Dr.' on a draft with a first name
  // keeps that name, and a corrected person on file keeps his recordedName, so the list above
  // still shows him as chosen.
  const edit = (part: Nominee) =>
    change(({ isAddingNominee, newNominee, knownNominee }) =>
      isAddingNominee ? { newNominee: { ...newNominee, ...part } } : { knownNominee: { ...knownNominee, ...part } },
    );
  // A missing part becomes '', so the field gets a string also before anything is typed.
  const name = (part: 'firstName' | 'middleName' | 'lastName') => ({
    isLoading,
    value: nominee?.[part] ?? '',
    onChangeText: (text: string) => edit({ [part]: text }),
  });
  return (
    <>
      <Beside>
        <ClientInfoChoice
          label={t(i18Key.NOMINEE_TITLE)}
          isRequired
          placeholder={t(i18Key.SELECT)}
          dropdownData={isLoading ? undefined : titles}
          selectedValue={titles.find(({ value }) => value === nominee?.title)?.value}
          onSelecteValue={title => edit({ title })}
        />
        <ClientInfoField label={t(i18Key.NOMINEE_FIRST_NAME)} isRequired {...name('firstName')} />
      </Beside>
      <Beside>
        <ClientInfoField label={t(i18Key.NOMINEE_MIDDLE_NAME)} {...name('middleName')} />
        <ClientInfoField label={t(i18Key.NOMINEE_LAST_NAME)} isRequired {...name('lastName')} />
      </Beside>
      <Beside>
        <ClientInfoChoice
          label={t(i18Key.NOMINEE_RELATION)}
          isRequired
          placeholder={t(i18Key.SELECT)}
          dropdownData={relations}
          labelField="Name"
          valueField="ID"
          selectedValue={nominee?.relation?.ID}
          onSelectItem={relation => edit({ relation })}
        />
        <ClientInfoDate title={t(i18Key.NOMINEE_DOB)} date={nominee?.birthDate} onDateChange={birthDate => edit({ birthDate })} />
      </Beside>
    </>
  );
}
