export { WebView } from './simulated';
