export { inAppBrowser } from './simulated';
