export { secureStorage as RNSecureKeyValueStorage } from './phone/secureStorage';
