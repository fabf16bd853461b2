/** Puts the slashes into a date ("DD/MM/YYYY") while its digits are typed. */
export const typedDate = (text: string) =>
  text.replace(/\D/g, '').slice(0, 8).replace(/^(\d\d)(\d)/, '$1/$2').replace(/^(\d\d\/\d\d)(\d)/, '$1/$2');
