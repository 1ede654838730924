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
}

/** JSON web tokens, signed with the given key. */
export function makeTokens(key: string): Tokens {
  const signatureOf = (text: string) => createHmac('sha256', key).update(text).digest();
  const ended = new Set<string>();
  return {
    end: (token) => ended.add(token),
    sign(claims, lifetimeInSeconds, header = {}) {
      const stamp: Stamp = { jti: randomUUID(), exp: Math.floor(Date.now() / 1000) + lifetimeInSeconds };
      const text = `${encode({ alg: 'HS256', typ: 'JWT', ...header })}.${encode({ ...claims, ...stamp })}`;
      return `${text}.${signatureOf(text).toString('base64url')}`;
    },
    read(token) {
      const [header, claims, signature, ...rest] = token.split('.');
      if (!header || !claims || !signature || rest.length > 0 || ended.has(token)) return null;
      const given = Buffer.from(signature, 'base64url');
      const expected = signatureOf(`${header}.${claims}`);
      return given.length === expected.length && timingSafeEqual(given, expected) ? decode(claims) : null;
    },
  };
}

export const isExpired = ({ exp }: { exp: number }, leewayInSeconds = 0) =>
  Date.now() >= (exp + leewayInSeconds) * 1000;
