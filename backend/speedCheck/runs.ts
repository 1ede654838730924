import { randomUUID } from 'node:crypto';
import type { Records } from '../core/context.ts';
import { goodClaims } from '../core/tokens.ts';

export interface Run {
  mbps: number;
  connection: 'wifi' | 'mobile';
  at: number;
}

interface Claims {
  realm: 'speed check';
  sub: string;
  installId: string;
  exp: number;
}

const lifetime = 365 * 24 * 60 * 60;

/**
 * The page can't prove which install shows it. So runs belong to a token, and each new token starts without any:
 * naming somebody else's install opens nothing.
 */
export function makeSpeedChecks({ tokens }: Records) {
  const runs = new Map<string, Run[]>();
  return {
    issueToken: (installId: string) =>
      tokens.sign({ realm: 'speed check', sub: randomUUID(), installId }, lifetime),
    /** Null for anything but a good token. */
    holderOf(token: string | null | undefined): { installId: string; runs: Run[] } | null {
      const claims = goodClaims<Claims>(tokens, 'speed check', token ?? '');
      if (!claims) return null;
      const own = runs.get(claims.sub) ?? [];
      runs.set(claims.sub, own);
      return { installId: claims.installId, runs: own };
    },
  };
}

export const tokenHeader = 'x-speed-check-authorization';
