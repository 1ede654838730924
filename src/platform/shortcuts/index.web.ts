export { Shortcut } from './simulated';
