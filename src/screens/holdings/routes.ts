/*
 * Maps route names to screens that are imported on demand; every name but FamilyMember shares the
 * one `list` value, so a change to it reaches them all.
 */
import { screen } from '../../core/navigation/screen';

const list = screen(async () => (await import('./HoldingListScreen')).HoldingListScreen);

/** One list for each product type. */
export const holdingRoutes = {
  FamilyMember: screen(async () => (await import('./FamilyMember')).FamilyMember),
  Stocks: list,
  FD: list,
  PMS: list,
  AIF: list,
  PE: list,
  CorporateBonds: list,
  NCD: list,
  GovernmentBonds: list,
  MLD: list,
  P2P: list,
  NPS: list,
  SGB: list,
  IE: list,
  GSecs: list,
  UE: list,
  StructureMLD: list,
};
