import type { AddressFields, BankFields, ClientFields, ClientMasterDocument } from '../../session/openingRecords';

/** What a step has to say, by the part of the client's record where it belongs. */
export type Answers = { record?: ClientMasterDocument; client?: ClientFields; address?: AddressFields; bank?: BankFields };

export const addressIn = (record: ClientMasterDocument | undefined): AddressFields => record?.ClientContactDetails?.[0] ?? {};
export const bankIn = (record: ClientMasterDocument | undefined): BankFields => record?.BankDetails?.[0] ?? {};

/** Whether a record says no more of the client than his PAN. */
export const isPanAlone = ({ ClientMasterDto, ...rest }: ClientMasterDocument) => Object.keys({ ...rest, ...ClientMasterDto }).length < 2;

/** The client's record with new answers over the old ones. It has one address and one bank account. */
export const answered = (before: ClientMasterDocument | undefined, { record, client, address, bank }: Answers): ClientMasterDocument => ({
  ...before,
  ...record,
  ...(client && { ClientMasterDto: { ...before?.ClientMasterDto, ...client } }),
  ...(address && { ClientContactDetails: [{ ...addressIn(before), ...address }] }),
  ...(bank && { BankDetails: [{ ...bankIn(before), ...bank }] }),
});
