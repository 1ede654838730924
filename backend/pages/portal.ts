/*
 * Serves the customer portal to a visitor known by a signed token in a cookie. The cookie comes
 * from `signOnToPortal`, when the app hands a token over, or from `signIn`, when an e-mail address
 * and password match; both end in `leadTo`, which sets it and redirects. `portalPage` reads it
 * back through `visitorOf` and shows one of three sections for that e-mail address. Without a
 * valid visit, the app gets a `loginError` message and a browser gets the login form.
 */
import { type Claims, makeClaims } from '../areas/claims.ts';
import type { Context, Records } from '../core/context.ts';
import type { Customers } from '../core/customers.ts';
import { lookUp } from '../core/lookUp.ts';
import { goodClaims, type Tokens } from '../core/tokens.ts';
import { claimCard, claimForm, fileClaim } from './claims.ts';
import { document, formOf, messageButton } from './document.ts';
import { Html, html } from './html.ts';

interface Visit {
  realm: string;
  sub: string;
  email: string;
  exp: number;
}

const cookieName = 'portal';
/**
 * In seconds, as `Max-Age` counts. The token is signed with the same figure, so that cookie and
 * token are meant to end together.
 */
const hour = 3600;

/**
 * Reads both the app's sign-on and the portal's cookie. A good token is not enough: its account
 * must still be found, so a visit ends when the account is gone.
 */
function visitorOf(text: string | null | undefined, { tokens, accounts }: Records): Visit | null {
  const visit = goodClaims<Visit>(tokens, 'portal', text ?? '');
  return visit && accounts.find(visit.sub) ? visit : null;
}

/** Takes a sign-on from the app and leads to the portal page that the app asked for. */
export async function signOnToPortal(context: Context): Promise<Response | null> {
  const { request, base, tokens } = context;
  if (request.method !== 'POST') return null;
  const form = await formOf(request);
  // The target must be an absolute address. A missing or unreadable one gives null, whose origin
  // is undefined and so fails the next check.
  const target = URL.parse(form.get('RelayState') ?? '');
  // Keeps the redirect on this server's own origin.
  if (target?.origin !== base.origin) return new Response('The sign-on leads nowhere.', { status: 400 });
  // A sign-on without a good token is still led on, but gets no new cookie. The portal page then
  // decides what to show.
  return leadTo(target, visitorOf(form.get('SAMLResponse'), context), tokens);
}

/** Leads on, and lets the visitor in for an hour. */
function leadTo(target: URL, visitor: Pick<Visit, 'sub' | 'email'> | null, tokens: Tokens): Response {
  const headers = new Headers({ location: target.href });
  if (visitor) {
    const { sub, email } = visitor;
    // The visitor gets a newly signed token for the cookie, not the one that was sent in.
    const visit = tokens.sign({ realm: 'portal', sub, email }, hour);
    headers.append('set-cookie', `${cookieName}=${visit}; Path=/; Max-Age=${hour}; HttpOnly; SameSite=Lax`);
  }
  // With 303 the browser fetches the target by GET, so the posted form is not sent on to it.
  return new Response(null, { status: 303, headers });
}

/** For the simulated phone, which can't remove a page's cookie itself. */
export const endSessions = (): Response =>
  new Response(null, {
    status: 204,
    headers: { 'set-cookie': `${cookieName}=; Path=/; Max-Age=0; HttpOnly` },
  });

/**
 * The script runs in the same element as the page's messages script and after it, which is why it
 * can call `post`.
 */
const signedOut = () =>
  document(
    'Customer portal',
    html`<h1 class="step">You are not signed in</h1><p class="lead">Please close this page and open it from the app again.</p>`,
    new Html("post({ action: 'loginError', args: { message: 'The portal has no session.' } });"),
  );

/** Outside the app nobody is signed in already, so the policyholder's own login is asked for. */
async function signIn({ request, address, accounts, tokens }: Context): Promise<Response> {
  const form = request.method === 'POST' ? await formOf(request) : new URLSearchParams();
  // On a GET the password is null, which is how the page below knows to show no error. After a
  // failed try the e-mail is filled in again.
  const [email, password] = [form.get('email') ?? '', form.get('password')];
  // Several accounts may share an e-mail address, and the password picks the one.
  const account = accounts.allByEmail(email).find((one) => one.password === password);
  // Leads back to the address that was asked for, which now finds the cookie.
  if (account) return leadTo(address, { sub: account.userName, email: account.email }, tokens);
  return document(
    'Policyholder login',
    html`<h1 class="step">Policyholder login</h1><p class="lead">See your contract, your claims and your services.</p>
      <form method="post" class="card">
        ${password !== null && html`<p class="error" role="alert">This e-mail address or password is not right.</p>`}
        <label>E-mail<input type="email" name="email" value="${email}" autocomplete="username" required></label>
        <label>Password<input type="password" name="password" autocomplete="current-password" required></label>
        <button>Sign in</button>
      </form>`,
  );
}

/**
 * The keys are the section names in the path, the links of the tabs and the keys of `bodies` in
 * `portalPage`. A section needs an entry in both places.
 */
const titles: Record<string, string> = { account: 'My account', claims: 'Claims', services: 'Tech services' };

/**
 * The links are relative: from `/pages/portal/account`, `claims` leads to `/pages/portal/claims`.
 * The query carries `isNative` along, so the next tab still knows that it is in the app.
 */
const tabs = (current: string, query: string) => html`<nav>
  ${Object.entries(titles).map(
    ([section, title]) =>
      html`<a href="${section}${query}"${section === current && html` aria-current="page"`}>${title}</a>`,
  )}
</nav>`;

const accountBody = (email: string, customers: Customers, isInApp: boolean) => {
  const customer = customers.find({ email });
  // Without a customer or an address the parts are all undefined, and the row says "None yet".
  // Missing parts are skipped, so a city and a state alone give "Springfield, IL".
  const { address1, city, state, zip } = customer?.address ?? {};
  return html`<section class="card">
      <h2>${customer?.name}</h2>
      <div class="row"><span>E-mail</span><span>${email}</span></div>
      <div class="row"><span>Address</span><span>${[address1, city, state, zip].filter(Boolean).join(', ') || 'None yet'}</span></div>
      <div class="row"><span>Contract</span><span>${customer?.contractNumber ?? 'None'}</span></div>
    </section>
    ${
      isInApp &&
      html`<div class="stack">${messageButton('Open my contract', { action: 'openContract' })}
        ${messageButton('Chat with us', { action: 'openChat' }, 'plain')}</div>`
    }`;
};

const servicesBody = (isInApp: boolean) => html`<section class="card"><h2>Help at home</h2>
    <ul><li>Set up a new device</li><li>Find out why the Wi-Fi is slow</li><li>Move your data to a new computer</li></ul>
  </section>${isInApp && messageButton('Talk to an expert', { action: 'openChat' })}`;

async function claimsBody(request: Request, email: string, claims: Claims): Promise<Html> {
  const isPost = request.method === 'POST';
  // False on a GET, null when the form was refused, and the claim when it was filed. The two lines
  // below rely on this: only a refused POST shows the error, and the form is left out once a claim
  // is filed.
  const filed = isPost && fileClaim(await formOf(request), email, claims);
  const error = isPost && !filed && html`<p class="error">Please choose what happened and when.</p>`;
  // The list is read after the filing, so that it can hold the new claim. `claimForm` gets no
  // query here and posts to this same page.
  return html`${error}${claims.of(email).map((claim) => claimCard(claim))}
    ${!filed && html`<h2>File a new claim</h2>${claimForm()}`}`;
}

/** The home product's customer portal. */
export async function portalPage(context: Context, section: string): Promise<Response | null> {
  const { request, address, customers, stateOf } = context;
  const title = lookUp(titles, section);
  if (!title) return null;
  const cookies = request.headers.get('cookie') ?? '';
  // From `a=1; portal=abc; b=2` this takes `abc`. The start or "; " before the name keeps a cookie
  // such as `myportal` from matching.
  const email = visitorOf(new RegExp(`(?:^|; )${cookieName}=([^;]+)`).exec(cookies)?.[1], context)?.email;
  const isInApp = address.searchParams.get('isNative') === 'true';
  if (!email) return isInApp ? signedOut() : signIn(context);
  // Functions, so that only the section asked for is built. `claimsBody` may file a claim and
  // reads the request's body, which must not happen for the other tabs.
  const bodies = {
    account: () => accountBody(email, customers, isInApp),
    services: () => servicesBody(isInApp),
    claims: () => claimsBody(request, email, stateOf(makeClaims)),
  };
  // The cast holds because `titles` has the same three keys and an unknown section has already
  // returned null. `await` takes the plain bodies as well as the asynchronous one.
  const body = await bodies[section as keyof typeof bodies]();
  return document(title, html`<h1>${title}</h1>${tabs(section, isInApp ? '?isNative=true' : '')}${body}`);
}
