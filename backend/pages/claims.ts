/*
 * Serves the pages that file and track claims, and holds the form, the filing step and the claim
 * card, which the portal uses too. `claimsPage` picks the page by name and takes the owner from
 * the install that the page's address or request proves; without an install it answers with
 * `notYours`. `filePage` shows the form on a GET and files on a POST, while `trackPage` only
 * reads. Both work on the same store, got through `makeClaims`, and pass on whether they run in a
 * browser, where the survey and Done buttons are left out.
 */
import { type Claim, type Claims, makeClaims } from '../areas/claims.ts';
import type { Context } from '../core/context.ts';
import { installOfPage } from '../core/pagePass.ts';
import { dateOf, document, formOf, messageButton, notYours } from './document.ts';
import { type Html, html } from './html.ts';

/**
 * The form offers these and `fileClaim` accepts nothing else, so a new entry here is offered and
 * accepted at once. The text also becomes the first part of a claim's details.
 */
const problems = ['Cracked screen', 'Water damage', 'Stopped working', 'Lost or stolen'];

/** The questions of a new claim. Without a query of its own, it is sent to the address of the page that shows it. */
export const claimForm = (query = '') => html`<form method="post" action="${query}" class="card">
  <fieldset>
    <legend>What happened?</legend>
    ${problems.map((problem) => html`<label class="choice"><input type="radio" name="problem" value="${problem}" required> ${problem}</label>`)}
  </fieldset>
  <label>When did it happen?<input type="date" name="date" required></label>
  <label>Tell us more<textarea name="details" maxlength="500" placeholder="How did it happen?"></textarea></label>
  <button>Submit claim</button>
</form>`;

/** Files what the form sent; null when an answer is missing. */
export function fileClaim(form: URLSearchParams, owner: string, claims: Claims): Claim | null {
  // A field that was not sent counts as empty, and an empty problem or date fails the check below.
  const problem = form.get('problem') ?? '';
  const date = form.get('date') ?? '';
  // The pattern settles the shape and the parse settles the range: `2026-13-01` fits the pattern
  // but is no date, so it gives null.
  if (!problems.includes(problem) || !/^\d{4}-\d\d-\d\d$/.test(date) || Number.isNaN(Date.parse(date)))
    return null;
  const details = (form.get('details') ?? '').trim();
  // 'Cracked screen', `2026-12-24` and ' Fell ' become "Cracked screen, Dec 24, 2026, Fell". Empty
  // details are filtered out, so no comma is left at the end. The cut at 500 repeats the form's
  // `maxlength`, which binds only the browser. This text is also what a repeated form is
  // recognised by, so a change to how it is put together stops it from matching claims filed
  // before.
  const what = [problem, dateOf(date), details.slice(0, 500)].filter(Boolean).join(', ');
  // A second press, or a reload, sends the same form again.
  const filed = claims.of(owner).find((claim) => claim.additionalDetails === what && !isClosed(claim));
  // An open claim with the same text is handed back in place of a new one. Closed claims don't
  // count, so the same thing can be filed again after the first claim has ended.
  return filed ?? claims.file(owner, what);
}

/**
 * Compared without regard to case. Any other status shows as "In progress".
 */
const isClosed = (claim: Claim) => claim.status.toLowerCase() === 'closed';

/**
 * `actions` is markup for the foot of the card. False is written as nothing, both here and for the
 * badge's class.
 */
export const claimCard = (claim: Claim, actions: Html | false = false) => html`<section class="card">
  <h2>Claim ${claim.incidentId}</h2>
  <p><span class="badge ${isClosed(claim) && 'done'}">${isClosed(claim) ? 'Closed' : 'In progress'}</span></p>
  <p>${claim.statusMessage}</p>
  <div class="row"><span>What</span><span>${claim.additionalDetails}</span></div>
  <div class="row"><span>Last update</span><span>${dateOf(claim.lastUpdate)}</span></div>
  ${actions}
</section>`;

/**
 * The claim's `incidentId` goes out under the name `claimNumber`.
 */
const survey = ({ incidentId }: Claim, look?: string) =>
  messageButton('How did it go?', { action: 'takeSurvey', args: { claimNumber: incidentId } }, look);

const done = messageButton('Done', { action: 'exitClaims' }, 'plain');

/** The claim-filing page, which the app embeds or opens in a browser. */
async function filePage(
  { request, address }: Context,
  owner: string,
  claims: Claims,
  isInBrowser: boolean,
): Promise<Response> {
  // The form posts back with the page's own query, so that `inBrowser` and the rest are there
  // again when the answer is built: `?inBrowser=true` becomes `?inBrowser=true&step=received`.
  // `set` replaces an earlier step, so sending the form repeatedly doesn't lengthen the address.
  const query = new URLSearchParams(address.search);
  // A browser comes back to what was typed only from another address.
  query.set('step', 'received');
  const form = claimForm(`?${query}`);
  if (request.method !== 'POST') {
    return document(
      'File a claim',
      html`<h1>File a claim</h1><p class="lead">It takes about three minutes. You can stop at any time.</p>${form}`,
    );
  }
  const claim = fileClaim(await formOf(request), owner, claims);
  // Null means that an answer was missing or not accepted; nothing has been filed, and the same
  // form is shown again under the error.
  if (!claim) {
    return document(
      'File a claim',
      html`<h1>File a claim</h1><p class="error">Please choose what happened and when.</p>${form}`,
    );
  }
  return document(
    'Claim received',
    html`<h1 class="step">We have your claim</h1>
      <p class="lead">Keep this number: <strong>${claim.incidentId}</strong>. We'll tell you about every step.</p>
      ${claimCard(claim)}
      ${!isInBrowser && html`<div class="stack">${survey(claim)}${done}</div>`}`,
  );
}

/** The claim-tracking page. It opens links through the app when the app says that it understands. */
function trackPage(address: URL, owner: string, claims: Claims, isInBrowser: boolean): Response {
  const filed = claims.of(owner);
  // Resolved against the page's address, so `/pages/claims/track?x=1` gives
  // `/pages/articles/claims`, without the query.
  const help = new URL('../articles/claims', address).href;
  const helpLink =
    address.searchParams.get('respondsToOpenUrlMessage') === 'true'
      ? messageButton('What happens next?', { action: 'openUrl', args: { url: help } }, 'plain')
      : html`<a class="button plain" href="${help}">What happens next?</a>`;
  const body =
    filed.length > 0
      ? filed.map((claim) => claimCard(claim, !isInBrowser && survey(claim, 'plain')))
      : html`<section class="card"><h2>No claims yet</h2><p>A claim that you file shows up here.</p></section>`;
  return document(
    'Your claims',
    html`<h1>Your claims</h1><p class="lead">See how far we are, and what we need from you.</p>${body}
      <div class="stack">${helpLink}${!isInBrowser && done}</div>`,
  );
}

/**
 * The name is checked before the install, so an unknown name gives null even to a reader without
 * an install.
 */
export function claimsPage(context: Context, name: string) {
  if (name !== 'file' && name !== 'track') return null;
  const install = installOfPage(context);
  if (!install) return notYours();
  const claims = context.stateOf(makeClaims);
  // Nobody hears what a page says there.
  const isInBrowser = context.address.searchParams.get('inBrowser') === 'true';
  // The owner here is the install's id. The portal files under the e-mail address instead, so the
  // two lists have different keys.
  return name === 'file'
    ? filePage(context, install.id, claims, isInBrowser)
    : trackPage(context.address, install.id, claims, isInBrowser);
}
