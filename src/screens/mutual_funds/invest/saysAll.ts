/** Words, and the blanks between them. */
const pieces = (text: string | null) => (text ?? '').toLowerCase().split(/(\s+)/);

/** Whether a label has every typed word, in any order and also inside its words: "cap large" finds "Alpha Largecap Fund". */
export function saysAll(typed: string, label: string) {
  const words = pieces(label);
  return pieces(typed).every(piece => words.some(word => word.includes(piece)));
}
