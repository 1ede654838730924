export { addWebSheildStatusListener, WebShield } from './simulated';
