/**
 * Mixes hex colours with white or black, and finds fixed colours for the names of asset classes,
 * equity and debt categories and sub-industries. The mixing checks its input before cutting it
 * into three numbers, because the cutting relies on "#" and six digits. The lookups come from one
 * factory, which keeps a table and its fallback colour in a closure.
 */
const channels = (colour: string) => [1, 3, 5].map(start => parseInt(colour.slice(start, start + 2), 16));

/**
 * Mixes a colour ("#1E88E5") with white, or with black when `towardsWhite` is false. The ratio is the share of white
 * or black. Anything but "#" and six digits gives white.
 */
export function overlayWhite(colour: unknown, ratio: number, towardsWhite = true) {
  if (typeof colour !== 'string' || !/^#[0-9a-f]{6}$/i.test(colour)) return '#ffffff';
  const target = towardsWhite ? 255 : 0;
  // The ratio is expected between 0 and 1. For "#1E88E5" at 0.5 towards white, red is 0.5 * 30 +
  // 0.5 * 255 = 142.5, rounded to 143, which is "8f".
  const mixed = channels(colour).map(channel => Math.round((1 - ratio) * channel + ratio * target));
  // Without the padding a channel of 5 would give one digit and shorten the colour.
  return `#${mixed.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * Only the word is lowered, so the keys of a table must be in lower case. Blanks around a word are
 * not removed and lead to the fallback.
 */
const picker = (colours: Record<string, string>, otherwise: string) => {
  const known = new Map(Object.entries(colours));
  return (word: string) => known.get(word.toLowerCase()) ?? otherwise;
};

export const getAssetClassColor = picker(
  { equity: '#2196F3', debt: '#4CAF50', others: '#9E9E9E', commodities: '#FF9800', realestate: '#795548' },
  '#D3D3D3',
);

export const getEquityCategoryColor = picker(
  { giant: '#FF5733', large: '#4CAF50', mid: '#2196F3', small: '#9C27B0', others: '#9E9E9E' },
  '#D3D3D3',
);

export const getDebtCategoryColor = picker(
  {
    'cash equivalent': '#87CEEB',
    treps: '#87CEEB',
    cblo: '#87CEEB',
    'reverse repo': '#87CEEB',
    aaa: '#4CAF50',
    sov: '#FFD700',
    sovereign: '#FFD700',
    'g-sec': '#FFD700',
    unrated: '#A9A9A9',
    others: '#A9A9A9',
    'unrated / others': '#A9A9A9',
  },
  '#D3D3D3',
);

export const getSubIndustryColor = picker(
  {
    'banks - diversified': '#1E88E5',
    'oil & gas refining and marketing': '#F4511E',
    'software & services - diversified': '#8E24AA',
    'automobile manufacturers': '#43A047',
    'iron & steel': '#546E7A',
    'nbfc - diversified': '#FB8C00',
    'branded medicines': '#C2185B',
    'defence & aerospace diversified': '#5E35B1',
    'diversified mining': '#6D4C41',
    'telecom services - diversified': '#039BE5',
    'auto ancillaries': '#FF7043',
    cement: '#BDB76B',
    aluminium: '#9E9E9E',
    'construction & engineering - diversified': '#7CB342',
    'diversified insurance': '#0097A7',
    'commercial financing': '#00ACC1',
    'electrical machinery': '#7CB342',
    'household appliances': '#FDD835',
    'it services & consulting': '#5C6BC0',
    'consumer financing': '#EF6C00',
    'api / generic pharmaceuticals': '#AB47BC',
  },
  '#BDBDBD',
);
