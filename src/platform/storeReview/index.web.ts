export { storeReview } from './simulated';
