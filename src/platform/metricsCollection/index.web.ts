export { MetricsCollection } from './simulated';
