import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** The document in Base64. */
  content?: string;
  /** In place of the content: where it is on the web. */
  address?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Of a document from the web. */
  onProgress?: (share: number) => void;
  onLoad?: () => void;
  /** This phone can't show the document. */
  onError?: () => void;
}

export { PdfFromFile as PdfView } from './PdfFromFile';
