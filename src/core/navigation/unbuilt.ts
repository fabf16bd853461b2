import { screen } from './screen';

const placeholder = screen(async () => (await import('./Placeholder')).Placeholder);

/** Routes whose screens are still to come. An area that is built exports its own routes instead. */
export const unbuilt = <const N extends string>(...names: N[]) =>
  Object.fromEntries(names.map(name => [name, placeholder])) as Record<N, typeof placeholder>;
