/** Web pages open in a tab of their own; mail, phone and map addresses go to the system and leave this page in place. */
export async function openLink(address: string) {
  if (/^(https?|blob):/i.test(address)) window.open(address, '_blank', 'noopener');
  else if (/^(mailto|tel|geo):/i.test(address)) window.location.assign(address);
  else throw new Error('Nothing opens an address of this kind');
}

export const openIfPossible = (address: string) => openLink(address).catch(() => {});

/** Opens a "mailto:" address. A browser does not tell whether a composer opened. */
export async function openMail(address: string): Promise<string | undefined> {
  await openLink(address);
  return undefined;
}

export const dialAddress = (number: string) => `tel:${number}`;

export const mapAddress = (latitude: number, longitude: number, label: string) =>
  `geo:0,0?q=${latitude},${longitude}(${encodeURIComponent(label)})`;

export const appOrPage = (_scheme: string, page: string) => page;
