export { RNKeepAwake } from './simulated';
