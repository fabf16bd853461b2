import { screen } from '../../core/navigation/screen';

export const accountOpeningRoutes = {
  // Sign-up ends here.
  PanDetails: screen(async () => (await import('./signUp/PanDetails')).PanDetails),

  // The steps
  AddPanCard: screen(async () => (await import('./kyc/AddPanCard')).AddPanCard),
  BasicInfo: screen(async () => (await import('./steps/BasicInfo')).BasicInfo),
  Address: screen(async () => (await import('./steps/Address')).Address),
  BankAccount: screen(async () => (await import('./steps/BankAccount')).BankAccount),
  Fatca: screen(async () => (await import('./steps/Fatca')).Fatca),
  Nominee: screen(async () => (await import('./nominees/Nominee')).Nominee),
  Document: screen(async () => (await import('./documents/Document')).Document),
  Signature: screen(async () => (await import('./documents/Signature')).Signature),

  // The ends
  Congratulation: screen(async () => (await import('./ends/Congratulation')).Congratulation),
  AccountReady: screen(async () => (await import('./ends/AccountReady')).AccountReady),

  // Pages around them
  Requirements: screen(async () => (await import('./pages/Requirements')).Requirements),
  Terms: screen(async () => (await import('./pages/Terms')).Terms),
};
