/*
 * Runs the HTTP client on the simulated phone's signals; `addListener` bypasses `standIn` to
 * return its subscription directly.
 */
import { signal } from '../phone/signal';
import { standIn } from '../phone/standIn';
import type { IdentityProviderSdk } from '.';
import { httpClient } from './httpClient';

const { methods, addListener } = httpClient(signal);

export const identityProviderSdk: IdentityProviderSdk = {
  ...standIn('identityProviderSdk', methods),
  addListener,
};
