/*
 * Shows the client's address as editable fields. Each field reads its line from the client in the
 * shared application and writes it back there through change, so the card holds no copy. Until the
 * client is there, the fields are passed as loading.
 */
import { i18Key, useTranslation } from '../../../i18n';
import { Beside } from '../parts/Beside';
import { Card } from '../parts/Card';
import { ClientInfoField } from '../parts/ClientInfoField';
import { useDepositForm } from './InvestCFDContext';

type Line = 'AddressLine1' | 'PinCode' | 'Area' | 'City' | 'State' | 'Country';

/** Where the issuer writes to. */
export function AddressCard() {
  const { t } = useTranslation();
  const { application, change } = useDepositForm();
  const { client } = application;
  const field = (line: Line) => ({
    isRequired: true,
    isLoading: !client,
    value: client?.[line] ?? '',
    // Builds on the current client, not on the one of this render, so an edit to one line keeps
    // the others. Without a client it stays undefined.
    onChangeText: (text: string) => change(current => ({ client: current.client && { ...current.client, [line]: text } })),
  });
  return (
    <Card>
      <ClientInfoField label={`${t(i18Key.ADDRESS_LINE)} 1`} {...field('AddressLine1')} />
      <Beside>
        <ClientInfoField label={t(i18Key.PINCODE)} keyboardType="number-pad" numberLength={6} {...field('PinCode')} />
        <ClientInfoField label={t(i18Key.AREA)} {...field('Area')} />
      </Beside>
      <Beside>
        <ClientInfoField label={t(i18Key.CITY)} {...field('City')} />
        <ClientInfoField label={t(i18Key.STATE)} {...field('State')} />
      </Beside>
      <ClientInfoField label={t(i18Key.COUNTRY)} {...field('Country')} />
    </Card>
  );
}
