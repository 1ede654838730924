export { isAndroid, isBrowser, isIOS, operatingSystem, selectByPlatform } from './simulated';
