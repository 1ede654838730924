/*
 * Shows a PDF, given as Base64 text or as a web address, inside a `PageFrame` that hears of its
 * progress, success or failure.
 */
import type { PdfViewerParams } from '@/config/routes/inventory';
import { localize } from '@/localization/localize';
import { PdfView } from '@/platform/PdfView';
import { ErrorView } from '../screen/ErrorView';
import { PageFrame } from '../web/PageFrame';
import { isWebAddress } from '../web/pageMessage';

const notOpened = localize('LABEL')('This document couldn’t be opened.');

export function PDFViewer({
  data: { type, content },
  loadWithSpinner = false,
}: Omit<PdfViewerParams, 'headerTitle'>) {
  // Any type but `BASE64` is taken for an address, and content that isn't one never reaches
  // `PdfView`. Base64 text isn't checked here: if it can't be opened, `onError` leads to the same
  // message.
  if (type !== 'BASE64' && !isWebAddress(content)) return <ErrorView message={notOpened} />;
  return (
    <PageFrame hasSpinner={loadWithSpinner} failureText={notOpened}>
      {({ progress, succeed, fail }) => (
        <PdfView
          {...(type === 'BASE64' ? { content } : { address: content })}
          testID="pdf-document"
          style={{ flex: 1 }}
          onProgress={progress}
          onLoad={succeed}
          onError={() => fail(notOpened)}
        />
      )}
    </PageFrame>
  );
}
