/*
 * Answers the cloud's REST routes and hands the two /web routes to the companion page. A client
 * trades a token of the realm 'cloud sign-in' for a session token of the realm 'cloud', then sends
 * that one with its other calls. The file routes take the account id and the limit from the
 * token's claims, not from the request's body. The files themselves live in the makeClouds state,
 * which the companion page reads too.
 */
import type { Context } from '../core/context.ts';
import { badInput, refusal, unauthorized } from '../core/refusals.ts';
import { jsonOf, restServer } from '../core/restServer.ts';
import { goodClaims } from '../core/tokens.ts';
import { type CloudClaims, type CloudFile, categories, makeClouds } from './clouds.ts';
import { companionPage, signInPage } from './companionPage.ts';
import { thumbnailOf } from './thumbnail.ts';

/**
 * In seconds: 2,592,000.
 */
const thirtyDays = 30 * 24 * 3600;

const tokenOf = ({ authorization }: Context) => authorization?.replace(/^Bearer /, '') ?? '';

function claimsOf(context: Context, realm: CloudClaims['realm'] = 'cloud'): CloudClaims {
  const claims = goodClaims<CloudClaims>(context.tokens, realm, tokenOf(context));
  if (!claims) throw unauthorized();
  return claims;
}

/**
 * The list is unchecked JSON. A null entry fails the first test, so the later ones never touch it.
 * Object.hasOwn turns away inherited names such as 'toString', and a negative size would lower the
 * sum that add compares with the limit.
 */
const isFile = (file: Partial<CloudFile> | null) =>
  typeof file?.id === 'string' &&
  Object.hasOwn(categories, file.category ?? '') &&
  Number.isSafeInteger(file.bytes) &&
  Number(file.bytes) >= 0;

/** The backup vendor's cloud, which the simulated phone's SDK talks to, and its companion web app. */
export const cloud = restServer({
  'POST /session'(context) {
    const claims = claimsOf(context, 'cloud sign-in');
    if (claims.lineCase === 'cloudBusy') throw refusal('busy', 'The cloud is busy.');
    if (claims.lineCase === 'cloudTokenInvalid') throw unauthorized();
    // Only the realm changes. The plan's limit is thus fixed at sign-in and stays the same for the
    // life of the session.
    return { session: context.tokens.sign({ ...claims, realm: 'cloud' }, thirtyDays) };
  },
  'DELETE /session'(context) {
    // Called only because it throws when the token is not good; the claims are not needed.
    claimsOf(context);
    context.tokens.end(tokenOf(context));
  },
  'GET /files'(context) {
    const { sub, limit } = claimsOf(context);
    return { limit, files: context.stateOf(makeClouds).filesOf(sub) };
  },
  async 'POST /files'(context) {
    const { sub, limit } = claimsOf(context);
    const { files } = await jsonOf<{ files: CloudFile[] }>(context);
    // One bad entry refuses the whole list before anything is stored.
    if (!Array.isArray(files) || !files.every(isFile)) throw badInput('Please send a list of files.');
    // Drops whatever other fields the client sent.
    const kept = files.map(({ id, category, bytes }) => ({ id, category, bytes }));
    // A file sent again replaces the one with its id and is not counted twice: with a limit of
    // 1000, 600 bytes held and the same id sent with 700, the sum is 700 and fits.
    if (!context.stateOf(makeClouds).add(sub, kept, limit)) throw refusal('full', 'The cloud is full.');
  },
  'GET /recent'(context) {
    const media = context.stateOf(makeClouds).mediaOf(claimsOf(context).sub);
    // At most six pictures go out, while total counts them all: 42 photos and 3 videos give a
    // total of 45.
    const thumbnails = media.slice(0, 6).map(({ id }) => ({ thumbnailBase64: thumbnailOf(id) }));
    return { total: media.length, thumbnails };
  },
  'GET /web': () => signInPage(),
  'POST /web': companionPage,
});
