/*
 * Checks both ways to a carrier against the home tenant's real configuration: by stored key and by
 * the server's name.
 */
import { carrierKeyOfBranding, carrierOrDefault } from './carriers';
import { home } from './tenants/home';

// "constructor" is inherited by every plain object, so it reaches the default only because the
// lookup accepts own keys alone.
test.each([
  ['plimsa', 'Plimsa'],
  ['other', 'Other'],
  ['arvolt', 'Quenby Home'],
  ['constructor', 'Quenby Home'],
  ['', 'Quenby Home'],
  [null, 'Quenby Home'],
])('the stored key %j stands for the carrier %s', (key, name) => {
  expect(carrierOrDefault(home.carriers, key).displayName).toBe(name);
});

test.each([
  ['qb_home_other', 'other'],
  ['zqh', 'default'],
  ['somebody', 'default'],
])('the server’s name %s selects "%s"', (appBrandingKey, key) => {
  expect(carrierKeyOfBranding(home.carriers, appBrandingKey)).toBe(key);
});
