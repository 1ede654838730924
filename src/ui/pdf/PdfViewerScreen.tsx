/*
 * Hands the document and the spinner setting from the route's parameters to `PDFViewer`.
 */
import type { PdfViewerParams } from '@/config/routes/inventory';
import { PDFViewer } from './PDFViewer';

export const PdfViewerScreen = ({ route: { params } }: { route: { params: PdfViewerParams } }) => (
  <PDFViewer data={params.data} loadWithSpinner={params.loadWithSpinner} />
);
