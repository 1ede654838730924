/** All that the app may use of this package. */
export * as QuenbyContent from './client/publicEntry';
