/*
 * Holds the kit's colours as one flat table of named strings and picks the light or the dark
 * version of it. The light table is the complete one: the token names are derived from its keys,
 * and the dark table is a copy with some values replaced, so no token can be missing in either.
 * The device's colour scheme is read once, while this module loads, and `Colors` falls back on
 * that reading. A change of scheme while the app runs therefore leaves the colours as they are
 * until the module is loaded again.
 */
import { Appearance } from 'react-native';
import { darkReplacements } from './darkColorTokens';

/** The tokens that the home inventory's screens share with the rest of the app. */
export const inventoryThemeSubset = {
  colors: {
    accent: '#E37500',
    backgroundNeutral: '#ffffff',
    backgroundPrimaryLight: '#F0F6FC',
    borderNeutral: '#666666',
    inactiveTab: '#c4c4c4',
    borderStrong: '#000000',
    borderPrimaryLight: '#99c9e3',
    closeButton: '#000000',
    error: '#fe4a4a',
    iconPrimary: '#3C4D6A',
    iconSecondary: '#adadad',
    primary: '#0070B9',
    searchIcon: '#000000',
    textInverted: '#ffffff',
    textNeutral: '#000000',
    textSecondary: '#666666',
    textStrong: '#000000',
    listItemChevron: '#000000',
    webViewContainer: '#FFFFFF',
  },
  fontFamily: 'System',
};

/**
 * The shared tokens are spread first, so a key repeated below would silently replace the shared
 * value here but not in `inventoryThemeSubset`. `primary` comes from that subset, whereas
 * `primaryMain` and `navigationBar` are separate entries that happen to have the same value:
 * changing one leaves the others. Values are strings but not all colours: `barStyle` names a
 * status bar style. Hex values of eight digits end in their opacity, so '#99999926' is 0x26 = 38
 * of 255, about 15 %, and '#00000000' can't be seen at all.
 */
export const lightColors = {
  ...inventoryThemeSubset.colors,

  // Brand, navigation and status bar
  primaryMain: '#0070B9',
  primaryDark: '#005993',
  primaryLight2: '#CCE4F1',
  privacyPrimaryMain: '#0070B9',
  onPrimary: '#ffffff',
  navigationBar: '#0070B9',
  onNavigationBar: '#ffffff',
  barStyle: 'light-content',
  headerTextColor: '#ffffff',
  headerTintColor: '#ffffff',
  headerTitleColor: '#ffffff',
  tabBarBackgroundColor: '#FFFFFF',
  inactiveTintColor: '#959595',
  svgAccentColor: '#ffffff',

  // Text
  defaultTextColor: '#000000',
  highlightTextColor: '#222121',
  secondaryGrayText: '#959595',
  linkTextColor: '#0070B9',
  legalTextColor: '#0070B9',
  termsOfServiceTextColor: '#0000FF',
  carouselInfoTextColor: '#5E5E5E',
  countColor: '#ffffff',
  buttonTextColor: '#ffffff',
  disableButtonTextColor: '#9b9b9b',
  accordionCountTextColor: '#bcc9d6',

  // Backgrounds and surfaces
  backgroundColor: '#f9f9f9',
  defaultBackgroundColor: '#ffffff',
  lightBackground: '#f9f9f9',
  backgroundLightColor: 'rgba(255, 255, 255, 0.8)',
  cardBackgroundColor: '#ffffff',
  cardViewColor: '#FFFFFF',
  cardOverlayColor: 'rgba(0, 0, 0, 0)',
  cardBanner: '#51b135',
  newCardBackgroundColor: '#F0F6FC',
  newTagBackgroundColor: '#303340',
  infoCardBackground: '#BDD7FF',
  accountDisclaimer: '#e7eef4',
  dialogBoxColor: '#f9f9f9',
  modalBackground: 'rgba(0, 0, 0, 0.6)',
  bottomSheetColor: '#ffffff',
  bottomViewColor: '#FFFFFF',
  pickerViewColor: '#ffffff',
  threeDotBackground: '#f9f9f9',
  tooltipBackgroundColor: '#303340',
  emailCardBgColor: '#eeeeee',
  selectedOptionBackground: '#E6F2FD',
  unselectedOptionBackground: '#ffffff',
  radioButtonCardNotSelectedBackgroundColor: '#F2F8FB',
  DiagnosticNotDoneCardBackground: '#F6F6F9',
  protectionReportBackground: '#E5E5E5',
  videoCardTitleBackground: '#ffffff',
  highlightUnderlay: 'rgba(255, 255, 255, 0.3)',
  transparentColor: '#00000000',
  imeiLiveSupportSectionBackgroundColor: '#eeeeee',

  // Named colours
  white: '#ffffff',
  black: '#000000',
  green: '#4CD964',
  lightGray: '#adadad',
  darkGray: '#777777',
  grayAccent: '#959595',

  // Borders, separators and dividers
  separator: '#dddddd',
  separatorColor: '#000000',
  flatListDivider: 'rgba(0, 0, 0, 0.3)',
  lightOutline: '#d6d6d6',
  disabledLightOutline: '#cccccc',
  disabledBorderColor: '#cccccc',
  focusedBorderColor: '#000000',
  locationCardBorder: 'rgba(0, 0, 0, 0.15)',
  accordionListBorderColor: '#a1a1a1',
  groupTestFileClaimCardBorder: '#EEEEEE',
  privacyInActiveLine: '#bcc9d6',
  antivirusSeperatorColor: '#000000',
  imeiInstructionsSectionDividerColor: '#dbe1e2',

  // Controls, buttons and disabled states
  disabledGrey: '#e7e7e7',
  disabledSubmitButton: '#99999926',
  destructiveAction: '#fe4a4a',
  closeButtonColor: '#000000',
  checkboxDeSelectedColor: '#000000',
  RoundCheckmarkColor: '#4CD964',
  switchTrackEnabledColor: '#99C9E3',
  switchTrackDisabledColor: '#cccccc',
  switchThumbEnabledColor: '#0170b8',
  switchThumbDisabledColor: '#ffffff',
  loadingIndicator: '#111',
  buttonLoadingIndicator: '#fff',
  carouselIndicatorColor: '#D3D3D3',
  chevronColor: '#000000',
  lightChevronColor: '#92969F',
  autofillIconCircle: '#F6F6F6',
  imeiInstructionScreenInActiveTabColor: '#6e6e6e',

  // Text inputs and search
  registrationInputFieldColor: '#FFFFFF',
  textInputBackgroundColor: '#FFFFFF',
  textInputCursorColor: '#0070B9',
  textInputBorderColor: '#000000',
  textInputLabelErrorColor: '#fe4a4a',
  textInputErrorColor: '#fe4a4a',
  defaultTextInputTitleColor: '#000000',
  styledTextInputColor: '#000000',
  placeholderTextColor: '#b2b2b2',
  dropdownPlaceholder: 'rgba(0, 0, 0, 0.3)',
  searchBarColor: '#FFFFFF',
  searchBarEnableOutlineColor: '#d6d6d6',
  searchBarDisableOutlineColor: '#cccccc',
  searchBarBackButtonColor: '#000000',
  searchBarIconColor: '#000000a3',
  searchBarClearButtonColor: '#000000',
  searchBarFooterBgColor: '#FFFFFF',
  searchResultCategoryChipBackground: '#eeeeee',
  searchResultCategoryChipText: '#5e5e5e',

  // Status, alerts and icons
  redErrorColor: '#E60000',
  warning: '#E16D01',
  statusActive: '#0070b9',
  statusWarning: '#ff9f00',
  statusDisabled: '#959595',
  warningIconColor: '#ff9f00',
  NeedsTestCircleColor: '#E18801',
  defaultIconColor: '#000000',
  deviceIconColor: '#0070B9',
  emptyViewIconColor: '#000000',
  imageContainerIconColor: '#4CD964',
  storageIconColor: '#000000',
  protectionIconColor: '#4CD964',
  CloudIconEnableColor: '#4CD964',
  CloudIconDisableColor: '#FF9F00',
  findMyDeviceRingColor: '#000000',
  findMyDeviceOuterColor: '#FFFFFF',
  videoIconFillColor: '#ffffff',
  videoIconAccentColor: '#000000',
  bottomSheetIconColor: '#666666',
  accordionListItemIcon: '#0070B9',
  progressViewColor: '#0070B9',
  progressBarBackgroundColor: '#e7e7e7',

  // Security scan, network and diagnostics
  scanDialColor: '#0066CC',
  scanCircleBackground: '#D0E3EF',
  scanningProgressColor: '#FFFFFF',
  completeStrokeColor: '#00CC33',
  completeProgressColor: '#00000000',
  initialProgressColor: '#00000000',
  defetecteStrokeColor: '#FF9900',
  defetecteProgressColor: '#00000000',
  issueCardColor: '#FFFFFF',
  issueCardSettingIconColor: '#0070B9',
  avastIconTextColor: '#04121A',
  networkSecureColor: '#00B034',
  slowestNetworkSpeedColor: '#A3A3A3',
  averageNetworkSpeedColor: '#FF9F00',
  sendDiagnosticColor: '#b7b7b7',

  // Password strength
  weekPasswordColor: '#FE4A4A',
  goodPasswordColor: '#FF9F00',
  strongPasswordColor: '#00B034',
  strongPasswordDarkThemeSupportive: '#00B034',
  passwordStrengthTextColor: '#808080',
  passwordStrengthBackground: '#fcf0e6',
  strongPasswordStrengthBackground: '#cef5da',
};

/**
 * Follows the keys of the light table, so a colour added there becomes a token at once, for
 * `styled` and for the tenants' tables as well. Removing or renaming one turns its typed uses
 * elsewhere into compile errors.
 */
export type ColorToken = keyof typeof lightColors;

/** `divider` and `searchBackground` exist in the dark set only. */
export type ColorTokens = Record<ColorToken, string> & { divider?: string; searchBackground?: string };

/**
 * The replacements must come last to win over the light values. A token they don't mention keeps
 * its light value in the dark scheme, so a new token needs an entry there only if it should look
 * different.
 */
const darkColors: ColorTokens = { ...lightColors, ...darkReplacements };

/**
 * Evaluated at import, not at each use. `isDarkThemeEnable()` compares this same constant, which
 * keeps its answer in step with the colours that `Colors()` picked for the theme. A test that
 * wants another scheme has to load the modules afresh.
 */
export const colorSchemeAtStart = Appearance.getColorScheme();

/**
 * The default applies to an omitted or undefined argument only. On a device that started dark,
 * `Colors()` gives the dark table, but `Colors(null)` gives the light one, because null is passed
 * on as it is. The result is one of two shared objects, not a copy, so changing it would change
 * the colours for everyone who holds it.
 */
export function Colors(scheme: string | null | undefined = colorSchemeAtStart): ColorTokens {
  // Only the exact text 'dark' selects the dark table; null and any other text end up with the
  // light one.
  return scheme === 'dark' ? darkColors : lightColors;
}
