/*
 * Shows the investor's details as plain text, with an e-mail row that can be opened for editing.
 * All of it comes from the client in the shared application, and the row writes its changes back
 * there. The caller raises emailFlashes to draw attention to that row, and the count is passed on
 * to Flash.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Beside } from '../parts/Beside';
import { Card } from '../parts/Card';
import { ClientInfoField } from '../parts/ClientInfoField';
import { ClientInfoItem } from '../parts/ClientInfoItem';
import { Flash } from '../parts/Flash';
import { useDepositForm } from './InvestCFDContext';
import { GENDERS } from './options';

/** Who invests. Only the e-mail address can be corrected here. */
export function InvestorCard({ emailFlashes }: { emailFlashes: number }) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  const { client } = useDepositForm().application;
  // Without a client the items are passed as loading, so the undefined values below belong to that
  // time.
  const isLoading = !client;
  return (
    <Card>
      <ClientInfoItem title={t(i18Key.NAME)} info={client?.ClientName} isLoading={isLoading} />
      <Beside>
        <ClientInfoItem title={t(i18Key.GENDER)} info={t(GENDERS.get(client?.Gender))} isLoading={isLoading} />
        <ClientInfoItem title={t(i18Key.DATE_OF_BIRTH)} info={client?.BirthDate} isLoading={isLoading} />
      </Beside>
      <Flash count={emailFlashes}>
        <EmailRow />
      </Flash>
      <View style={styles.note}>
        <Icon source={IMAGES.EXCLAMATION} size={Matrics.ms(14)} tint={accent} />
        <Text style={[styles.noteText, { color: theme.cardTitles }]}>Your Fixed Deposit (FD) Certificate will be send Via email</Text>
      </View>
    </Card>
  );
}

/**
 * What is typed goes into the application with each keystroke. Save therefore only closes the
 * field, as does submitting from the keyboard, and there is no earlier address to return to.
 */
function EmailRow() {
  const { t } = useTranslation();
  const { accent } = useLook();
  const { application, change } = useDepositForm();
  const { client } = application;
  const [isEditing, setEditing] = useState(false);
  // An empty address shows no error here; only one that is filled in and fails the check does.
  const isWrong = Boolean(client?.Email) && !Validator.validateEmail(client?.Email);
  // A new key mounts a new input, which is what makes autoFocus work, as it acts on mounting only.
  // The text survives that because it is held in the application and not in the field. The button
  // to edit appears only with a client, since without one there is nothing that a change could be
  // written to.
  return (
    <View style={styles.row}>
      <View style={styles.email}>
        <ClientInfoField
          // The focus goes to the input as it opens.
          key={String(isEditing)}
          label={t(i18Key.EMAIL)}
          value={client?.Email ?? ''}
          onChangeText={Email => change(({ client: current }) => ({ client: current && { ...current, Email } }))}
          editable={isEditing}
          autoFocus={isEditing}
          keyboardType="email-address"
          autoCapitalize="none"
          onSubmitEditing={() => setEditing(false)}
          errorMessage={isWrong ? t(i18Key.VALIDATIONS.INVALID_EMAIL) : undefined}
          isLoading={!client}
        />
      </View>
      {client && (
        <Touchable onPress={() => setEditing(!isEditing)} style={styles.edit}>
          {!isEditing && <Icon source={IMAGES.EDIT} size={Matrics.ms(13)} tint={accent} />}
          <Text style={[styles.editText, { color: accent }]}>{t(isEditing ? i18Key.SAVE : i18Key.EDIT)}</Text>
        </Touchable>
      )}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * With flex 1 the note wraps beside its icon instead of running out of the card, and the e-mail
 * field takes the width that the edit button leaves, whichever of its two labels is shown.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6) },
  noteText: { flex: 1, fontSize: fontSizes.fs11 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  email: { flex: 1 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5), padding: Matrics.ms(8) },
  editText: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
