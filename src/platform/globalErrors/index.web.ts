export { setGlobalErrorHandler } from './simulated';
