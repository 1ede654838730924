import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** The document in Base64. */
  content: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** This phone can't show the document. */
  onError?: () => void;
}

export { PdfFromFile as PdfView } from './PdfFromFile';
