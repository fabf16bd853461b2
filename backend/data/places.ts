/** The lists that account opening offers, and what its codes stand for. */
const details = (...names: string[]) => names.map((Details, index) => ({ ID: index + 1, Details }));
/**
 * The same numbering as in details, with the text under Name instead. An ID is the place in the
 * list plus one, so a new entry belongs at the end; further up it would shift the IDs after it.
 */
const named = (...names: string[]) => names.map((Name, index) => ({ ID: index + 1, Name }));

/**
 * placeOf finds a state by its exact text, so the spellings here must match those in DISTRICTS.
 */
export const states = details('Maharashtra', 'Karnataka', 'Tamil Nadu', 'Gujarat', 'Delhi', 'West Bengal', 'Telangana', 'Kerala');
export const countries = ['India', 'Singapore', 'United Arab Emirates', 'United Kingdom', 'United States'].map((Country, index) => ({
  ID: index + 1,
  Country,
}));
export const incomes = named('Below 1 Lakh', '1 - 5 Lakhs', '5 - 10 Lakhs', '10 - 25 Lakhs', 'Above 25 Lakhs');
export const occupations = details('Business', 'Service', 'Professional', 'Agriculture', 'Retired', 'Housewife', 'Student');
export const sourcesOfWealth = details('Salary', 'Business', 'Gift', 'Ancestral property', 'Rental income', 'Others');
export const relationships = named('Spouse', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister');
export const accountTypes = named('Savings Account', 'Current Account', 'NRE Account', 'NRO Account');

/** By the first two digits of a PIN code. */
const DISTRICTS: Record<string, [state: string, district: string]> = {
  11: ['Delhi', 'New Delhi'],
  38: ['Gujarat', 'Ahmedabad'],
  40: ['Maharashtra', 'Mumbai'],
  41: ['Maharashtra', 'Pune'],
  50: ['Telangana', 'Hyderabad'],
  56: ['Karnataka', 'Bengaluru'],
  60: ['Tamil Nadu', 'Chennai'],
  68: ['Kerala', 'Ernakulam'],
  70: ['West Bengal', 'Kolkata'],
};

export function placeOf(pinCode: string) {
  // Only the first two characters count: "411001" is looked up as "41" and gives Maharashtra and
  // Pune. A prefix that isn't listed falls back to the empty array, which leaves StateName
  // undefined and leads to the failure answer.
  const [StateName, DistrictName] = DISTRICTS[pinCode.slice(0, 2)] ?? [];
  if (!StateName) return { IsSuccess: false, message: 'There is no such PIN code.' };
  return { IsSuccess: true, data: { StateName, DistrictName }, StateList: states.filter(({ Details }) => Details === StateName) };
}

const BANKS: Record<string, string> = { CORL: 'Coral Coast Bank', LAKE: 'Lakeside Bank', BANY: 'Banyan Bank' };

/** An IFSC begins with its bank's four letters; any branch of a bank that we know exists. */
export function bankOf(ifsc: string) {
  const code = ifsc.toUpperCase();
  const bank = BANKS[code.slice(0, 4)];
  if (!bank) return { Message: 'There is no bank with this IFSC.' };
  // The ID is the bank's place in BANKS, so the order there matters. "lake0000207" gives ID 2,
  // "Branch 0207" and the MICR code 400020702.
  return {
    ID: Object.values(BANKS).indexOf(bank) + 1,
    BankName: bank,
    BranchName: `Branch ${code.slice(-4)}`,
    MicrCode: `400${code.slice(-4)}02`,
    IFSCCode: code,
  };
}
