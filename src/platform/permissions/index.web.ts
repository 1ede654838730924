export * from './names';
export { permissions } from './simulated';
