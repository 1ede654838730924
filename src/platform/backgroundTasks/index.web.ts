export { backgroundTaskNamed, registerBackgroundTask } from './simulated';
