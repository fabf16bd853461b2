/*
 * Turns the flat bank and contact record of a folio into titled cards of labelled cells, ready to
 * draw. Most cells go through one helper that reads a column by name, while dates, the address and
 * the folio number are prepared apart. Nominees and joint holders share a second helper, since
 * their columns are numbered alike.
 */
import type { FolioRecord } from '../../../core/api/families/products';
import { joined } from '../../../core/utils/texts';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';

export type FolioCell = { label: string; value: string; isWide?: boolean; isFolio?: boolean };
type Section = { title: string; rows: FolioCell[][] };

/** The cards of a folio, each a few rows of cells. What is not on record reads "-". */
export function folioSections(holder: NonNullable<FolioRecord['HolderContactBankDetails']>, folio?: string | null): Section[] {
  // Any falsy value becomes "-", so an empty string reads like a missing column.
  const cell = (label: string, field: string): FolioCell => ({ label, value: holder[field] || '-' });
  // The first line decides: without it the address counts as unknown, whatever the other two hold.
  const address = holder.ADDRESS1 && joined([holder.ADDRESS1, holder.ADDRESS2, holder.ADDRESS3]);
  // Columns are numbered from 1. For joint holders, place 0 reads JOINTNAME1 and JOINTPAN1, and
  // place 1 reads JOINTNAME2 and JOINTPAN2. `most` limits the places, and a later place without a
  // name is left out.
  const people = (who: string, name: string, other: string, otherName: string, most: number) =>
    ['1st', '2nd', '3rd']
      .slice(0, most)
      .map((place, at) => [cell(`${place} ${who} Name`, `${name}${at + 1}`), cell(`${place} ${who} ${otherName}`, `${other}${at + 1}`)])
      // The first row says that there is nobody.
      .filter((_, at) => !at || holder[`${name}${at + 1}`]);

  return [
    {
      title: i18Key.INVESTOR_DETAILS,
      rows: [
        [cell(i18Key.INVESTOR, 'HolderName'), { label: i18Key.ONLY_FOLIO, value: folio || '-', isFolio: true }, cell(i18Key.PAN, 'PANNO')],
        [
          { label: i18Key.DOB1, value: Validator.momentFormat(holder.BIRTHDATE) || '-' },
          cell(i18Key.TAX_STATUS, 'TAXSTATUS'),
          { label: i18Key.HOLDING_TYPE, value: holder.HOLDINGNATURE ?? '' },
        ],
      ],
    },
    {
      title: i18Key.CONTACT,
      rows: [
        [{ ...cell(i18Key.EMAIL_ID, 'EMAIL'), isWide: true }, cell(i18Key.MOBILE1, 'MOBILENO')],
        [{ label: i18Key.ADDRESS, value: address || '-' }],
      ],
    },
    {
      title: i18Key.BANK_DETAILS,
      rows: [
        [cell(i18Key.BANK_NAME, 'BANKNAME'), cell(i18Key.BRANCH, 'BRANCH')],
        [cell(i18Key.ACC_NO, 'ACCOUNTNO'), cell(i18Key.ACCT_TYPE, 'ACCOUNTTYPE')],
      ],
    },
    { title: i18Key.NOMINEE_DETAILS, rows: people('Nominee', 'NOMINEENAME', 'NOMINEERELATION', 'Relation', 3) },
    { title: i18Key.JOINT_HOLDER_DETAILS, rows: people('Joint', 'JOINTNAME', 'JOINTPAN', 'PANNO', 2) },
  ];
}
