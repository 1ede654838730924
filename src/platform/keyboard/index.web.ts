export { onKeyboardChange } from './simulated';
