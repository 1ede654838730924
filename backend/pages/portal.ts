import { type Claims, makeClaims } from '../areas/claims.ts';
import type { Context, Records } from '../core/context.ts';
import type { Customers } from '../core/customers.ts';
import { lookUp } from '../core/lookUp.ts';
import { goodClaims } from '../core/tokens.ts';
import { claimCard, claimForm, fileClaim } from './claims.ts';
import { document, formOf, messageButton } from './document.ts';
import { Html, html } from './html.ts';

interface Visit {
  realm: string;
  email: string;
  exp: number;
}

const cookieName = 'portal';
const hour = 3600;

function visitorOf(text: string | null | undefined, tokens: Records['tokens']): string | null {
  return goodClaims<Visit>(tokens, 'portal', text ?? '')?.email ?? null;
}

/** Takes a sign-on from the app and leads to the portal page that the app asked for. */
export async function signOnToPortal({ request, base, tokens }: Context): Promise<Response | null> {
  if (request.method !== 'POST') return null;
  const form = await formOf(request);
  const target = URL.parse(form.get('RelayState') ?? '');
  if (target?.origin !== base.origin) return new Response('The sign-on leads nowhere.', { status: 400 });
  const email = visitorOf(form.get('SAMLResponse'), tokens);
  const headers = new Headers({ location: target.href });
  if (email) {
    const visit = tokens.sign({ realm: 'portal', email }, hour);
    headers.append('set-cookie', `${cookieName}=${visit}; Path=/; Max-Age=${hour}; HttpOnly; SameSite=Lax`);
  }
  return new Response(null, { status: 303, headers });
}

/** For the simulated phone, which can't remove a page's cookie itself. */
export const endSessions = (): Response =>
  new Response(null, {
    status: 204,
    headers: { 'set-cookie': `${cookieName}=; Path=/; Max-Age=0; HttpOnly` },
  });

const signedOut = () =>
  document(
    'Customer portal',
    html`<h1 class="step">You are not signed in</h1><p class="lead">Please close this page and open it from the app again.</p>`,
    new Html("post({ action: 'loginError', args: { message: 'The portal has no session.' } });"),
  );

const titles: Record<string, string> = { account: 'My account', claims: 'Claims', services: 'Tech services' };

const tabs = (current: string) => html`<nav>
  ${Object.entries(titles).map(
    ([section, title]) =>
      html`<a href="${section}?isNative=true"${section === current && html` aria-current="page"`}>${title}</a>`,
  )}
</nav>`;

const accountBody = (email: string, customers: Customers) => {
  const customer = customers.find({ email });
  const { address1, city, state, zip } = customer?.address ?? {};
  return html`<section class="card">
      <h2>${customer?.name}</h2>
      <div class="row"><span>E-mail</span><span>${email}</span></div>
      <div class="row"><span>Address</span><span>${[address1, city, state, zip].filter(Boolean).join(', ') || 'None yet'}</span></div>
      <div class="row"><span>Contract</span><span>${customer?.contractNumber ?? 'None'}</span></div>
    </section>
    <div class="stack">${messageButton('Open my contract', { action: 'openContract' })}
    ${messageButton('Chat with us', { action: 'openChat' }, 'plain')}</div>`;
};

const servicesBody = html`<section class="card"><h2>Help at home</h2>
    <ul><li>Set up a new device</li><li>Find out why the Wi-Fi is slow</li><li>Move your data to a new computer</li></ul>
  </section>${messageButton('Talk to an expert', { action: 'openChat' })}`;

async function claimsBody(request: Request, email: string, claims: Claims): Promise<Html> {
  const isPost = request.method === 'POST';
  const filed = isPost && fileClaim(await formOf(request), email, claims);
  const error = isPost && !filed && html`<p class="error">Please choose what happened and when.</p>`;
  return html`${error}${claims.of(email).map((claim) => claimCard(claim))}
    ${!filed && html`<h2>File a new claim</h2>${claimForm}`}`;
}

/** The home product's customer portal. */
export async function portalPage(
  { request, tokens, customers, stateOf }: Context,
  section: string,
): Promise<Response | null> {
  const title = lookUp(titles, section);
  if (!title) return null;
  const cookies = request.headers.get('cookie') ?? '';
  const email = visitorOf(new RegExp(`(?:^|; )${cookieName}=([^;]+)`).exec(cookies)?.[1], tokens);
  if (!email) return signedOut();
  const bodies = {
    account: () => accountBody(email, customers),
    services: () => servicesBody,
    claims: () => claimsBody(request, email, stateOf(makeClaims)),
  };
  const body = await bodies[section as keyof typeof bodies]();
  return document(title, html`<h1>${title}</h1>${tabs(section)}${body}`);
}
