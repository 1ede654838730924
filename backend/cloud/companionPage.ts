/*
 * Serves the cloud's web pages: a sign-in form and, once the posted e-mail and password match an
 * account, a summary of its backup with recent thumbnails. A request passes the locked check, then
 * the account match, then the page, and a failed step answers with the form and a message. No
 * session is made, so the form has to be posted for each look at the backup. The files come from
 * the makeClouds state that the REST routes fill.
 */
import type { Context } from '../core/context.ts';
import { emailCaseOf } from '../core/testValues.ts';
import { document, formOf } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { bytesOf, type CloudFile, categories, makeClouds } from './clouds.ts';
import { thumbnailOf } from './thumbnail.ts';

const title = 'Quenby Cloud';

/**
 * The form names no action, so the browser posts it to the address it was served from: GET /web
 * leads to POST /web.
 */
export const signInPage = (error = '') =>
  document(
    title,
    html`<h1 class="step">${title}</h1><p class="lead">Sign in to see what you have backed up.</p>
      <form method="post" class="card"><p class="error" role="alert">${error}</p>
        <label>E-mail<input type="email" name="email" autocomplete="email" required></label>
        <label>Password<input type="password" name="password" autocomplete="current-password" required></label>
        <button>Sign in</button>
      </form>`,
  );

/**
 * Rounds kilobytes up, so that a single byte still shows as 1 KB. 74 contacts of 900 bytes are
 * 66,600 bytes and give 66 KB; 42 photos of 3,400,000 bytes give 136.2 MB.
 */
function sizeOf(files: CloudFile[]): string {
  const kilobytes = bytesOf(files) / 1024;
  return kilobytes < 1024 ? `${Math.ceil(kilobytes)} KB` : `${(kilobytes / 1024).toFixed(1)} MB`;
}

/**
 * An empty category yields false instead of a row.
 */
const row = (name: string, files: CloudFile[]) =>
  files.length > 0 &&
  html`<div class="row"><span>${name}</span><span>${files.length} · ${sizeOf(files)}</span></div>`;

const tile = ({ id, category }: CloudFile) =>
  html`<img alt="${category === 'VIDEO' ? 'Video' : 'Photo'}" style="width: 100%; border-radius: 8px" src="data:image/png;base64,${thumbnailOf(id)}">`;

/** The companion web app. It opens in the phone's own browser, which knows nothing of the app's user. */
export async function companionPage({ request, accounts, stateOf }: Context): Promise<Response> {
  const form = await formOf(request);
  const email = form.get('email') ?? '';
  // Comes before the accounts are looked up, so the password makes no difference for such an
  // address.
  if (emailCaseOf(email) === 'locked') return signInPage('Too many attempts. Please try again later.');
  const clouds = stateOf(makeClouds);
  // Several accounts may share an e-mail address. The truthiness test keeps an account with an
  // empty password from matching an empty field.
  const own = accounts
    .allByEmail(email)
    .filter(({ password }) => password && password === form.get('password'));
  // Prefers a match that has files: if the first is empty and the second has a backup, the second
  // is shown. Without any backup the first one counts.
  const account = own.find(({ id }) => clouds.filesOf(id).length > 0) ?? own[0];
  if (!account) return signInPage('The e-mail address or the password is not right.');

  const files = clouds.filesOf(account.id);
  // mediaOf puts the newest first, so this keeps the newest twelve, four lines of three tiles.
  const media = clouds.mediaOf(account.id).slice(0, 12);
  const rows = Object.entries(categories).map(([key, name]) =>
    row(
      name,
      files.filter(({ category }) => category === key),
    ),
  );
  return document(
    title,
    html`<h1 class="step">${title}</h1><p class="lead">${account.email}</p>
      <section class="card"><h2>Your backup</h2>${files.length > 0 ? rows : html`<p>Nothing has been backed up yet.</p>`}</section>
      ${media.length > 0 && html`<h2>Recent photos and videos</h2><div class="stack" style="grid-template-columns: repeat(3, 1fr)">${media.map(tile)}</div>`}`,
  );
}
