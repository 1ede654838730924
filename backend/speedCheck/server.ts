import { randomBytes } from 'node:crypto';
import type { Context } from '../core/context.ts';
import { badInput, unauthorized } from '../core/refusals.ts';
import { jsonOf, restServer } from '../core/restServer.ts';
import { makeSpeedChecks, type Run, tokenHeader } from './runs.ts';

/** Random, so that nothing on the way can compress it. */
const makeLoad = () => new Uint8Array(randomBytes(2_000_000));

const holderOf = ({ request, stateOf }: Context) =>
  stateOf(makeSpeedChecks).holderOf(request.headers.get(tokenHeader));

/** What the page of the speed check talks to. */
export const speedCheck = restServer({
  /** The token that the page was given, if it is this install's and still good; else a new one. */
  async 'POST /token'(context) {
    const { installId } = await jsonOf<{ installId: string }>(context);
    if (typeof installId !== 'string') throw badInput('Please name the install.');
    const isGood = holderOf(context)?.installId === installId;
    return {
      token: isGood
        ? context.request.headers.get(tokenHeader)
        : context.stateOf(makeSpeedChecks).issueToken(installId),
    };
  },
  'GET /ping': () => undefined,
  'GET /load': ({ stateOf }) =>
    new Response(stateOf(makeLoad), {
      headers: { 'content-type': 'application/octet-stream', 'cache-control': 'no-store' },
    }),
  async 'POST /runs'(context) {
    const holder = holderOf(context);
    if (!holder) throw unauthorized();
    const { mbps, connection } = await jsonOf<Run>(context);
    if (typeof mbps !== 'number' || mbps < 0 || (connection !== 'wifi' && connection !== 'mobile')) {
      throw badInput('A run has a speed and a connection.');
    }
    holder.runs.push({ mbps, connection, at: Date.now() });
    return undefined;
  },
});
