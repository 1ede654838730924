import { useWindowDimensions } from 'react-native';
import { localization } from '@/localization/deviceLocalization';
import { isBrowser, isIOS } from '@/platform/operatingSystem';

/**
 * Whether a word stands beside the back arrow. An iPhone's own bar drops it when the title needs the room; the
 * browser's doesn't, and reserves just enough for the English one.
 */
export function useBackDisplayMode(): 'default' | 'minimal' {
  const { width } = useWindowDimensions();
  const isCrowded = isBrowser && (width < 360 || localization.languageCode !== 'en');
  return isIOS && !isCrowded ? 'default' : 'minimal';
}
