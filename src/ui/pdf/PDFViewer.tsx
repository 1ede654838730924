import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PdfViewerParams } from '@/config/routes/inventory';
import { localize } from '@/localization/localize';
import { PdfView } from '@/platform/PdfView';
import { Announced } from '../accessibility/Announced';
import { ScreenSpinner } from '../loading/LoadingSpinner';
import { Body } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';

export function PDFViewer({
  data: { type, content },
  loadWithSpinner = false,
}: Omit<PdfViewerParams, 'headerTitle'>) {
  const { colors } = useTheme();
  const [state, setState] = useState<'waiting' | 'shown' | 'failed'>(loadWithSpinner ? 'waiting' : 'shown');
  // Addresses come from servers.
  const isRefused = type !== 'BASE64' && !/^https?:\/\//i.test(content);
  return (
    <View style={[styles.whole, { backgroundColor: colors.backgroundColor }]}>
      {isRefused || state === 'failed' ? (
        <Announced
          as={Body}
          accessibilityRole="alert"
          style={[styles.error, { color: colors.redErrorColor }]}
        >
          {localize('LABEL')('This document couldn’t be opened.')}
        </Announced>
      ) : (
        <>
          <PdfView
            {...(type === 'BASE64' ? { content } : { address: content })}
            testID="pdf-document"
            style={styles.whole}
            onLoad={() => setState('shown')}
            onError={() => setState('failed')}
          />
          {state === 'waiting' && <ScreenSpinner style={styles.spinner} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  spinner: { position: 'absolute', top: 0 },
  error: { padding: 24, textAlign: 'center' },
});
