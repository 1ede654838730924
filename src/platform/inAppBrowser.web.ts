export { inAppBrowser } from './phone/inAppBrowser';
