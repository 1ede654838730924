export { keyValueStore } from './phone/keyValueStore';
