import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { isDrawn } from '../phone/draw';
import type { PdfViewProps } from '.';

/** The browser's own viewer without its bars. */
export function PdfView({ content, style, testID, onError }: PdfViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const fail = useRef(onError);
  useEffect(() => {
    fail.current = onError;
  });

  useEffect(() => {
    if (!isDrawn) return undefined;
    const address = navigator.pdfViewerEnabled && addressOf(content);
    if (!frame.current || !address) {
      fail.current?.();
      return undefined;
    }
    frame.current.src = `${address}#toolbar=0&navpanes=0&view=FitH`;
    return () => URL.revokeObjectURL(address);
  }, [content]);

  return (
    <View style={style} testID={testID}>
      <iframe ref={frame} title="Document" style={{ flex: 1, border: 0 }} />
    </View>
  );
}

function addressOf(content: string): string | undefined {
  try {
    const bytes = Uint8Array.from(atob(content), (character) => character.charCodeAt(0));
    return URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
  } catch {
    return undefined;
  }
}
