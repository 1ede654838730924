export { pushMessaging, pushRegistration } from './simulated';
