export { appState } from './simulated';
