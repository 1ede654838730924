export { IntentLauncher } from './simulated';
