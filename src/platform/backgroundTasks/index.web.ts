export { registerBackgroundTask } from './simulated';
