import type { en } from './catalogs/en';

type English = typeof en;

/** One language's texts. English is whole; the others hold what they translate, and English stands in for the rest. */
export type StringCatalog = { [Namespace in keyof English]?: { [Key in keyof English[Namespace]]?: string } };

/** Where a text stands: namespace and key, joined by a colon. */
export type CatalogAddress = { [N in keyof English]: `${N}:${keyof English[N] & string}` }[keyof English];
