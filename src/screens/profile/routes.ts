import { screen } from '../../core/navigation/screen';
import { Logout } from './Logout';

/** The tab of that name. */
export const ProfileTab = screen(async () => (await import('./ProfileTab')).ProfileTab);

const information = screen(async () => (await import('./pages/ClientInformation')).ClientInformation);
const memberForm = screen(async () => (await import('./pages/MemberForm')).MemberForm);

export const profileRoutes = {
  MyProfile: screen(async () => (await import('./MyProfile')).MyProfile),
  Languages: screen(async () => (await import('./Languages')).Languages),
  ResetPassword: screen(async () => (await import('./ResetPassword')).ResetPassword),
  PersonalInformation: information,
  ContactInformation: information,
  InvestmentAccount: screen(async () => (await import('./pages/InvestmentAccount')).InvestmentAccount),
  RMDeatils: screen(async () => (await import('./pages/RMDetails')).RMDetails),
  FamilyAccount: screen(async () => (await import('./pages/FamilyAccount')).FamilyAccount),
  AddMember: memberForm,
  EditMember: memberForm,
  JointAccount: memberForm,
  Insurance: screen(async () => (await import('./insurance/Insurance')).Insurance),
  InsuranceDetails: screen(async () => (await import('./insurance/InsuranceDetails')).InsuranceDetails),
  Reports: screen(async () => (await import('./reports/Reports')).Reports),
  RiskProfiles: screen(async () => (await import('./risk/RiskProfiles')).RiskProfiles),
  RiskProfileDetail: screen(async () => (await import('./risk/RiskProfileDetail')).RiskProfileDetail),
  InsertRiskProfile: screen(async () => (await import('./risk/InsertRiskProfile')).InsertRiskProfile),
  UploadRiskProfile: screen(async () => (await import('./risk/UploadRiskProfile')).UploadRiskProfile),
  Logout, // comes with the first script: signing out needs no network
};
