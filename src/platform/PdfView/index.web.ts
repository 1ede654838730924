export { PdfView } from './simulated';
