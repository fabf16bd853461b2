import dayjs from 'dayjs';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { i18Key, useTranslation } from '../../../i18n';
import { useFamily } from '../../../session/useFamily';
import { Matrics } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { DropdownField, type DropdownHandle } from '../../../theme/controls/DropdownField';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { PlainInput } from '../../../theme/controls/PlainInput';
import { RootView } from '../../../theme/controls/RootView';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { TryAgain } from '../../../theme/controls/TryAgain';
import { useLook } from '../../../theme/useLook';
import { AccountField } from '../account/AccountField';
import { NoAccount } from '../account/NoAccount';
import { BankField } from '../BankField';
import type { AddMandateParams } from '../openPages';
import { DateField } from '../sip/DateField';
import { MandateReply } from './MandateReply';
import { UntilCancelled } from './UntilCancelled';
import { useAddMandate } from './useAddMandate';

const LIST_HEIGHT = 200;

/** Lets an exchange debit one of the client's bank accounts, until he cancels it. */
export function AddMandate({ route: { params } }: { route: { params: AddMandateParams } }) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const form = useAddMandate(params);
  const isFamilyHead = useSelector(({ Auth }) => Auth.isFamilyHead);
  const family = useFamily();
  const picker = useRef<DropdownHandle>(null);

  return (
    <RootView loading={form.loading}>
      <DefaultHeader label={t(i18Key.ADD_MANDATE)} handleBack={() => pop()} />
      <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
          {isFamilyHead && family.length > 1 && (
            <DropdownField
              ref={picker}
              label={t(i18Key.SELECT_MEMBER)}
              placeholder={t(i18Key.SELECT_MEMBER)}
              dropdownData={family}
              valueField="ID"
              selectedValue={family.find(({ ID }) => String(ID) === String(form.clientId))?.ID}
              onSelecteValue={form.chooseMember}
              maxHeight={LIST_HEIGHT}
            />
          )}
          <AccountField accounts={form.accounts ?? []} account={form.account} onChoose={({ value }) => form.chooseAccount(value)} />
          <DropdownField
            label={t(i18Key.MANDATE_TYPE)}
            placeholder={t(i18Key.SELECT_MENDATE_TYPE)}
            dropdownData={form.types}
            selectedValue={form.types[0]?.value}
          />
          <BankField banks={form.banks} bankId={form.bank?.ID} onChoose={form.chooseBank} />
          <PlainInput label={t(i18Key.AMOUNT)} isRupees maxLength={AMOUNT_LENGTH} value={form.amount} onChangeText={form.setAmount} />
          <View style={styles.row}>
            <DateField label={t(i18Key.START_DATE)} date={dayjs(form.startDate)} notice={0} onChange={form.setStartDate} />
          </View>
          <UntilCancelled />
          {form.exchange?.hasChannels && (
            <DropdownField
              label={t(i18Key.CHANNEL_TYPE)}
              placeholder={t(i18Key.SELECT_CHANNEL_TYPE)}
              dropdownData={form.channels}
              labelField="Name"
              valueField="Value"
              selectedValue={form.channel}
              onSelecteValue={form.chooseChannel}
            />
          )}
        </SoftShadow>
        {form.retry ? (
          <TryAgain retry={form.retry} />
        ) : (
          <CustomButton label={t(i18Key.PLACE_ORDER)} onPress={form.submit} customStyle={{ backgroundColor: brand }} />
        )}
      </FormScroll>
      <NoAccount memberId={form.accounts?.length === 0 ? form.clientId : undefined} picker={picker} />
      <MandateReply reply={form.reply} exchange={form.exchange?.name} onAccepted={() => pop()} onClose={form.forgetReply} />
    </RootView>
  );
}

/** Ten digits in their groups. */
const AMOUNT_LENGTH = 14;

const styles = StyleSheet.create({
  page: { gap: Matrics.ms(20), padding: Matrics.ms(16), paddingBottom: Matrics.ms(40) },
  card: { gap: Matrics.ms(18), padding: Matrics.ms(16) },
  row: { flexDirection: 'row' },
});
