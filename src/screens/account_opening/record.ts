import type { ClientMasterDocument } from '../../session/openingRecords';

type Fields = Record<string, unknown>;
/** What a step has to say, by the part of the client's record where it belongs. */
export type Answers = { record?: Fields; client?: Fields; address?: Fields; bank?: Fields };

export const addressIn = (record: ClientMasterDocument | undefined) => record?.ClientContactDetails?.[0] ?? {};
export const bankIn = (record: ClientMasterDocument | undefined) => record?.BankDetails?.[0] ?? {};

/** The client's record with new answers over the old ones. It has one address and one bank account. */
export const answered = (before: ClientMasterDocument | undefined, { record, client, address, bank }: Answers): ClientMasterDocument => ({
  ...before,
  ...record,
  ...(client && { ClientMasterDto: { ...before?.ClientMasterDto, ...client } }),
  ...(address && { ClientContactDetails: [{ ...addressIn(before), ...address }] }),
  ...(bank && { BankDetails: [{ ...bankIn(before), ...bank }] }),
});
