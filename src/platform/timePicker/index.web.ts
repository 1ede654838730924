export { SystemTimePicker } from './simulated';
