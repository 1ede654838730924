/*
 * Lists, for each tenant, just the colours that differ from the light table, and gives the one
 * colour that stands for a tenant. `themes.ts` spreads each entry over `lightColors`, so whatever
 * an entry leaves out keeps the kit's value. The only import is a type, which vanishes when
 * compiled, so loading this module doesn't load React Native.
 */
import type { ColorToken } from './colorTokens';

/**
 * Every token is optional, but a name that isn't a token fails to compile where an entry is
 * written out. `ColorToken` comes from the light table, so `divider` and `searchBackground` can't
 * be set here.
 */
type Colors = Partial<Record<ColorToken, string>>;

/**
 * Two tenants below refer to this one object, so an edit here recolours both. Its bar is light,
 * hence the dark status bar content and the dark text on it. '#000000DE' is black at 0xDE = 222 of
 * 255, about 87 % opacity.
 */
const soltavi: Colors = {
  barStyle: 'dark-content',
  primary: '#E60000',
  primaryMain: '#E60000',
  svgAccentColor: '#E60000',
  scanDialColor: '#E60000',
  issueCardSettingIconColor: '#E60000',
  progressViewColor: '#E60000',
  deviceIconColor: '#E60000',
  primaryDark: '#a60d0d',
  navigationBar: '#EEEEEE',
  onPrimary: '#000000DE',
  onNavigationBar: '#000000DE',
  headerTintColor: '#000000DE',
  headerTitleColor: '#000000DE',
  disabledSubmitButton: '#CACACA',
  legalTextColor: '#e40a17',
  scanCircleBackground: '#e6b8b8',
};

/** What each tenant colours otherwise than the kit. Plain data: the native build reads it too. */
export const tenantColors = {
  quarnHome: {
    primary: '#0015EA',
    primaryMain: '#0015EA',
    navigationBar: '#0015EA',
  },
  soltavi: soltavi,
  celvani: soltavi,
  drimzaHome: {
    primary: '#15B6E5',
    primaryMain: '#15B6E5',
    navigationBar: '#002169',
  },
  korvelGrenvik: {
    primary: '#0070B9',
    primaryMain: '#0070B9',
    navigationBar: '#0070B9',
  },
  ulmoraMobileCare: {
    primary: '#5A23B9',
    primaryMain: '#5A23B9',
    navigationBar: '#5A23B9',
    scanDialColor: '#5A23B9',
  },
  tolvend: {
    primary: '#005796',
    primaryMain: '#005796',
    navigationBar: '#005796',
  },
  plenvo: {
    primary: '#102641',
    primaryMain: '#102641',
    navigationBar: '#102641',
    defaultIconColor: '#102641',
    iconPrimary: '#102641',
    linkTextColor: '#337ace',
    backgroundPrimaryLight: '#F1F2F4',
    borderPrimaryLight: '#AFB6C0',
  },
  qrvHome: {
    primary: '#E10074',
    primaryMain: '#E10074',
    navigationBar: '#E10074',
    linkTextColor: '#E10074',
    backgroundPrimaryLight: '#F1F2F4',
    borderPrimaryLight: '#AFB6C0',
    defaultIconColor: '#102641',
    iconPrimary: '#102641',
    radioButtonCardNotSelectedBackgroundColor: '#F4E7F8',
  },
  yelto: {
    primary: '#0033A1',
    primaryMain: '#0033A1',
    navigationBar: '#0033A1',
  },
  brelvin: {
    primary: '#1A2E61',
    primaryMain: '#1A2E61',
    navigationBar: '#1A2E61',
    textInputCursorColor: '#1A2E61',
    disabledGrey: '#D9D9D9',
    disabledSubmitButton: '#D9D9D9',
    disableButtonTextColor: 'rgba(0,0,0,0.64)',
    placeholderTextColor: '#4C5769',
    dropdownPlaceholder: '#4C5769',
    textInputLabelErrorColor: '#000000',
    textInputErrorColor: '#B00000',
  },
  qjvzProtect: {
    primary: '#0F359B',
    primaryMain: '#0F359B',
    issueCardSettingIconColor: '#0F359B',
    progressViewColor: '#0F359B',
    legalTextColor: '#0F359B',
    svgAccentColor: '#0F359B',
    deviceIconColor: '#0F359B',
    navigationBar: '#0033A1',
  },
  z418: {
    primary: '#E10074',
    primaryMain: '#E10074',
    navigationBar: '#E10074',
    deviceIconColor: '#E10074',
    legalTextColor: '#E10074',
    onPrimary: '#ffffff',
    onNavigationBar: '#ffffff',
    disabledSubmitButton: '#CACACA',
  },
  tolvendVistrel: {
    primary: '#603D7F',
    primaryMain: '#603D7F',
    navigationBar: '#603D7F',
  },
  ulmoraTotalDeviceProtection: {
    primary: '#5A23B9',
    primaryMain: '#5A23B9',
    navigationBar: '#5A23B9',
    linkTextColor: '#5A23B9',
    defaultIconColor: '#5A23B9',
    iconPrimary: '#5A23B9',
    backgroundPrimaryLight: '#F1F2F4',
    borderPrimaryLight: '#AFB6C0',
  },
  idravaProtection: {
    primary: '#46196E',
    primaryMain: '#46196E',
    navigationBar: '#46196E',
    deviceIconColor: '#46196E',
    legalTextColor: '#46196E',
    onPrimary: '#ffffff',
    onNavigationBar: '#ffffff',
    disabledSubmitButton: '#CACACA',
  },
} satisfies Record<string, Colors>;

/**
 * The colour that stands for a tenant outside the app: behind its icon and its splash screen.
 * @public
 */
export function brandColor(tenant: string): string {
  // The table's own type knows only its literal keys, which `themes.ts` relies on. This wider view
  // of the same object allows a lookup by any text.
  const colors: Record<string, Colors> = tenantColors;
  // A tenant without an entry, or with one that sets no `primary`, gets the fallback: 'plenvo'
  // gives '#102641', while 'home' has no entry and gives '#0070B9'. That value repeats `primary`
  // of the light table as a literal, so the two have to be changed together.
  return colors[tenant]?.primary ?? '#0070B9';
}
