export { MetricsSdkDebug } from './simulated';
