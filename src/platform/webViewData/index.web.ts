export { webViewData } from './simulated';
