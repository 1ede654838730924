export { splashScreen } from './simulated';
