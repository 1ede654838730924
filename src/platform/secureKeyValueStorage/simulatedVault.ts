/*
 * Holds the secrets in memory and empties them when the phone is reset. The clearing is hooked up
 * as the module loads, so callers need no setup.
 */
import { onReset } from '../phone/reset';

/** Where the simulated phone keeps secrets: apart from everything else. */
export interface Vault {
  read(name: string): Promise<string | undefined>;
  write(name: string, secret: string): Promise<void>;
  remove(name: string): Promise<void>;
}

const secrets = new Map<string, string>();

export const vault: Vault = {
  read: async (name) => secrets.get(name),
  write: async (name, secret) => void secrets.set(name, secret),
  remove: async (name) => void secrets.delete(name),
};

onReset(() => secrets.clear());
