export { storeReview } from './phone/storeReview';
