import type { CountryRow } from '../../session/openingRecords';

/** India's id in the list of countries. */
export const indiaIn = (countries: CountryRow[]) => countries.find(({ Country }) => Country?.toLowerCase() === 'india')?.ID;
