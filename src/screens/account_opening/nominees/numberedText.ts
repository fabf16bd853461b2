/** Keys of texts, with "#" where a number comes. A key with a digit is a line of an address: "Address Line1". */
export type NumberedText = (string | [key: string, digit: number])[];

/** "Enter Nominee 2 Name" */
export const numberedText = (t: (key: string) => string, parts: NumberedText, number: number) =>
  parts.map(part => (part === '#' ? number : typeof part === 'string' ? t(part) : `${t(part[0])}${part[1]}`)).join(' ');
