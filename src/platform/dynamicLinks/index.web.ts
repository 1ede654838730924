export { launchingLink as RNDynamicLinks } from './launchingLink';
