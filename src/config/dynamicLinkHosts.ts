/**
 * Links on these hosts may name the user's carrier: the home edition's, then the mobile edition's. This file imports
 * nothing: the build reads it too.
 */
export const DYNAMIC_LINK_HOSTS: readonly string[] = (
  process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOSTS ?? 'home.quenby.example,mobile.quenby.example'
).split(',');
