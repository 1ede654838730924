export { trialSwitches } from './simulated';
