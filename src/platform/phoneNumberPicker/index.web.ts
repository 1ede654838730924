export { RNPhoneNumberPicker } from './simulated';
