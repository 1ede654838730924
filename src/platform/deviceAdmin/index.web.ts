export { QuenbyDiagnostics } from './simulated';
