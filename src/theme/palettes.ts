import { COLORS } from './colors';

/** Both looks side by side, dark first, so that they can't drift apart. An empty text means no colour of its own. */
const pairs = {
  backgroundColor: ['#000000', 'white'],
  sideMenuBgColor: ['#212121', 'white'],
  backgroundCard: ['#242526', '#fff'],
  color: ['white', 'black'],
  fontColor: ['white', COLORS.BLACK],
  placeholderColor: ['rgba(255, 255, 255, 0.5)', COLORS.BLACK],
  tabBackgroundColor: ['#1D1F24', 'white'],
  buttonColor: ['#2DD017', '#2DD017'],
  borderColor: ['#1D1D1D', '#E7E7E7'],
  tabDeselctedLable: ['#676D75', '#9E9E9E'],
  tabSelectedLable: ['white', 'black'],
  imageTintColor: ['rgba(255, 255, 255, 0.5)', ''],
  blockBg: ['#1E1E1E', COLORS.WHITE],
  filterBlockBg: ['#0F0F0F', '#F2F2F2'],
  blackBlockBg: ['#141414', 'white'],
  loginIconColor: ['white', ''],
  logoutImage: ['white', 'red'],
  blue: [COLORS.SKYBLUE, ''],
  investmentOptions: ['#9E9E9E', COLORS.MATEBLACK],
  investmentTitle: ['white', COLORS.LABEL_1],
  mandateLabel: ['white', COLORS.GRAY_0],
  investmentValue: ['rgba(255, 255, 255, 0.5)', COLORS.INPUTBOX_COLOR],
  investmentSectors: ['#9E9E9E', COLORS.LABEL_2],
  sectorAmtText: ['#9E9E9E', COLORS.LABEL_2],
  sectorAmtPercentage: ['#676D75', COLORS.LABEL_3],
  forgotPasswordInfo: ['rgba(255, 255, 255, 0.5)', COLORS.GRAY_TEXT],
  moduleHeader: ['#242526', ''],
  filterLabel: ['white', COLORS.RESENDTEXT_COLOR],
  cardTitles: ['white', COLORS.DARK_GRAY],
  darkThemeIcon: ['rgba(255, 255, 255, 0.5)', ''],
  xirrColor: ['white', COLORS.LOSS_COLOR],
  loaderBackgound: [COLORS.WHITE, COLORS.OVERLAY_DARK_60],
  folioTextColor: [COLORS.WHITE, '#000000'],
  percentageText: ['#9E9E9E', COLORS.LABEL_3],
  amtTextStyles: [COLORS.WHITE, COLORS.LABEL_2],
  nameText: [COLORS.WHITE, COLORS.INPUTBOX_COLOR],
  investedTextAndAmountText: [COLORS.GRAY_0, COLORS.DARK_GRAY],
  loaderCard: ['#242526', COLORS.WHITE],
  paymentBox: ['#242526', '#f4f7ff80'],
  mfInvestLabel: [COLORS.GRAY_0, COLORS.LABEL_1],
  dateBG: ['#242526', '#EEF3FD'],
  insuranceBG: ['#242526', '#F0F7FF'],
  insuranceCard: ['#242526', COLORS.WHITE],
  dashboardToggleBg: ['#1E1E1E', '#DEE7FA'],
  headerTitle: [COLORS.FAINT_GRAY, COLORS.GRAY_0],
  darkBlue: ['#003C90', '#003C90'],
  overlay_dark_1: [COLORS.OVERLAY_LIGHT_10, COLORS.OVERLAY_DARK_10],
  overlay_dark_2: [COLORS.OVERLAY_LIGHT_20, COLORS.OVERLAY_DARK_20],
  overlay_dark_3: [COLORS.OVERLAY_LIGHT_30, COLORS.OVERLAY_DARK_30],
  overlay_dark_4: [COLORS.OVERLAY_LIGHT_40, COLORS.OVERLAY_DARK_40],
  overlay_dark_5: [COLORS.OVERLAY_LIGHT_50, COLORS.OVERLAY_DARK_50],
  overlay_dark_6: [COLORS.OVERLAY_LIGHT_60, COLORS.OVERLAY_DARK_60],
} as const;

export type PaletteKey = keyof typeof pairs;
export type ThemePalette = Readonly<Record<PaletteKey, string>>;

const side = (index: 0 | 1) => Object.fromEntries(Object.entries(pairs).map(([key, pair]) => [key, pair[index]])) as ThemePalette;

export const Colors = { dark: side(0), light: side(1) };
