import { type ComponentType, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isIOS } from './operatingSystem';
import { WebView } from './WebView';

export interface PdfViewProps {
  /** The document in Base64. */
  content: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** This phone can't show the document. */
  onError?: () => void;
}

/** An iPhone's web view reads documents. Android's doesn't. */
export const PdfView: ComponentType<PdfViewProps> = isIOS
  ? ({ content, onError, ...view }) => (
      <WebView source={{ uri: `data:application/pdf;base64,${content}` }} onError={onError} {...view} />
    )
  : function NoPdfView({ onError }) {
      useEffect(() => onError?.(), [onError]);
      return null;
    };
