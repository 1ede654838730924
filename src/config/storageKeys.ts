/** Every key of the plain key-value store, in one place so that no two features write the same one. */
export const storageKeys = {
  selectedCarrier: 'selected_carrier',
  apnsPushToken: 'apns_push_token',
} as const;
