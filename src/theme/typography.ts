import { fallbackFaces } from './fallbackFaces';
import { Matrics } from './metrics';

const scaled = <const K extends string, const N extends readonly number[]>(prefix: K, sizes: N) =>
  Object.fromEntries(sizes.map(size => [`${prefix}${size}`, Matrics.ms(size)])) as Record<`${K}${N[number]}`, number>;

const face = (name: string) => `${name}${fallbackFaces}`;

/** The type faces carry the family's old name; the faces are Open Sans. It has no italics. */
const GoogleSans = {
  Bold: face('OpenSans-Bold'),
  BoldItalic: face('OpenSans-Bold'),
  Italic: face('OpenSans-Regular'),
  Regular: face('OpenSans-Regular'),
  Medium: face('OpenSans-Medium'),
  MediumItalic: face('OpenSans-Medium'),
  SemiBold: face('OpenSans-SemiBold'),
};

export const typography = {
  fontFamily: { GoogleSans },
  fontSizes: scaled('fs', [7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 22, 24, 26, 30, 36]),
  margin: scaled('mn', [5, 8, 10, 12, 14, 16, 18, 20, 24, 30, 36]),
  padding: scaled('pg', [10, 12, 14, 16, 18, 20, 24, 30, 36]),
  lineHeights: {
    xxs: '1em',
    xs: '1.125em',
    sm: '1.25em',
    md: '1.375em',
    lg: '1.5em',
    xl: '1.75em',
    '2xl': '2em',
    '3xl': '2.5em',
    '4xl': '3em',
    '5xl': '4em',
  },
} as const;
