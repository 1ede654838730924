export { addNotificationOpenedListener, RNLocalNotifications } from './simulated';
