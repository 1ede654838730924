// The servers behind the app, on this machine only: `npm run servers`.
import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { needPort } from '../scripts/ports.ts';
import { checkResolvers } from './core/graphqlServer.ts';
import { makeHandler } from './handler.ts';
import { listen } from './listen.ts';

const cache = 'node_modules/.cache/backend';

/** The key of the tokens stays the same, so that phones stay registered when the servers start anew. */
function tokenKey(): string {
  const file = `${cache}/token-key`;
  if (!existsSync(file)) {
    mkdirSync(cache, { recursive: true });
    writeFileSync(file, randomBytes(32).toString('hex'), { mode: 0o600 });
  }
  return readFileSync(file, 'utf8');
}

checkResolvers();
await listen(makeHandler(tokenKey()), await needPort('BACKEND_PORT'));
