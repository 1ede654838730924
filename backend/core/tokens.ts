import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

function decode(text: string): unknown {
  try {
    return JSON.parse(Buffer.from(text, 'base64url').toString());
  } catch {
    return null;
  }
}

interface Stamp {
  /** Makes every token another text. */
  jti: string;
  /** When it expires, in seconds since 1970. */
  exp: number;
}

export interface Tokens {
  sign(claims: object, lifetimeInSeconds: number, header?: object): string;
  /** The claims of a token that was signed here and not ended, also of an expired one; null for anything else. */
  read(token: string): unknown;
  /** Makes a token worthless before its time. */
  end(token: string): void;
  /** A refresh token holds until the next one is used: the answer that brought that may have been lost. */
  renew(token: string, next: string): void;
  /** Proof that a text comes from here; the same text always gets the same one. */
  seal(text: string): string;
  isSealOf(text: string, seal: string): boolean;
}

/** JSON web tokens, signed with the given key. */
export function makeTokens(key: string): Tokens {
  const seal = (text: string) => createHmac('sha256', key).update(text).digest('base64url');
  /** Compares the texts: decoding would let many spellings pass for one token. */
  function isSealOf(text: string, given: string): boolean {
    const [theirs, ours] = [Buffer.from(given), Buffer.from(seal(text))];
    return theirs.length === ours.length && timingSafeEqual(theirs, ours);
  }
  const ended = new Set<string | undefined>();
  const earlier = new Map<string, string>();
  return {
    seal,
    isSealOf,
    end: (token) => void ended.add(token),
    renew(token, next) {
      ended.add(earlier.get(token));
      earlier.set(next, token);
    },
    sign(claims, lifetimeInSeconds, header = {}) {
      const stamp: Stamp = { jti: randomUUID(), exp: Math.floor(Date.now() / 1000) + lifetimeInSeconds };
      const text = `${encode({ alg: 'HS256', typ: 'JWT', ...header })}.${encode({ ...claims, ...stamp })}`;
      return `${text}.${seal(text)}`;
    },
    read(token) {
      const [header, claims, signature, ...rest] = token.split('.');
      if (!header || !claims || !signature || rest.length > 0) return null;
      return !ended.has(token) && isSealOf(`${header}.${claims}`, signature) ? decode(claims) : null;
    },
  };
}

export const isExpired = ({ exp }: { exp: number }, leewayInSeconds = 0) =>
  Date.now() >= (exp + leewayInSeconds) * 1000;

/** The claims of a token that was signed here for this realm and is still good; null for anything else. */
export function goodClaims<Claims extends { realm: string }>(
  tokens: Tokens,
  realm: Claims['realm'],
  token: string,
  leewayInSeconds = 0,
): Claims | null {
  const claims = tokens.read(token) as (Claims & Stamp) | null;
  return claims?.realm === realm && !isExpired(claims, leewayInSeconds) ? claims : null;
}
