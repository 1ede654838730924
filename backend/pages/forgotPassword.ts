/*
 * Leads through a password reset in one address: the e-mail, then the code, then the new password.
 * Nothing about the progress is kept here; each form carries the earlier answers in hidden fields,
 * and `forgotPasswordPage` tells the step from the fields that are filled. The reset store does
 * the work of each step, and `errorOf` turns its outcome into a text, where an empty one means to
 * go on.
 */
import { makePasswordReset } from '../areas/passwordReset.ts';
import type { Context } from '../core/context.ts';
import { document, formOf, messageButton } from './document.ts';
import { type Html, html } from './html.ts';

/**
 * Without an `action` the form posts to the address that shows it, which is what keeps all steps
 * in one place.
 */
const form = (error: string, button: string, fields: Html) =>
  html`<form method="post" class="card"><p class="error" role="alert">${error}</p>${fields}<button>${button}</button></form>`;

const hidden = (name: string, value: string) => html`<input type="hidden" name="${name}" value="${value}">`;

const backToSignIn = messageButton('Back to sign-in', { action: 'goToSignIn' }, 'plain');

const page = (title: string, lead: string, body: Html) =>
  document(title, html`<h1 class="step">${title}</h1><p class="lead">${lead}</p>${body}${backToSignIn}`);

const askForEmail = (error = '') =>
  page(
    'Forgot your password?',
    "Tell us your e-mail address and we'll send you a code.",
    form(
      error,
      'Send code',
      html`<label>E-mail<input type="email" name="email" autocomplete="email" required></label>`,
    ),
  );

const askForCode = (email: string, error = '') =>
  page(
    'Enter the code',
    `We sent six digits to ${email}.`,
    form(
      error,
      'Continue',
      html`${hidden('email', email)}<label>Code<input name="code" inputmode="numeric" autocomplete="one-time-code" pattern="[0-9]{6}" title="Six digits" required></label>`,
    ),
  );

/**
 * The code travels on with the e-mail, because `reset` takes it again together with the password.
 */
const askForPassword = (email: string, code: string, error = '') =>
  page(
    'Choose a new password',
    'At least 8 characters.',
    form(
      error,
      'Save password',
      html`${hidden('email', email)}${hidden('code', code)}<label>New password<input type="password" name="password" autocomplete="new-password" minlength="8" required></label>`,
    ),
  );

const done = () =>
  document(
    'Password changed',
    html`<h1 class="step">Your password has been changed</h1><p class="lead">You can sign in with the new one now.</p>
      ${messageButton('Go to sign-in', { action: 'goToSignIn' })}`,
  );

/** The message of a refused step, or the fallback when it only said no. */
function errorOf(step: () => boolean, fallback: string): string {
  // True gives the empty string and false the fallback; a thrown `Error` gives its own message.
  // The step has to be synchronous: a promise would count as true, and its rejection would not be
  // caught here.
  try {
    return step() ? '' : fallback;
  } catch (error) {
    return error instanceof Error ? error.message : fallback;
  }
}

/** The identity provider's own reset page: three forms, each holding what the ones before it brought. */
export async function forgotPasswordPage({ request, stateOf }: Context): Promise<Response> {
  const resets = stateOf(makePasswordReset);
  if (request.method !== 'POST') return askForEmail();
  const sent = await formOf(request);
  // A missing field and an empty one both become '', so the checks below treat them alike.
  const [email, code, password] = ['email', 'code', 'password'].map((name) => sent.get(name) ?? '');
  // The first empty field decides the step, so the order of these checks matters. With an e-mail
  // and a code but no password, the code is checked; with the e-mail alone, a code is sent.
  if (!email) return askForEmail();
  if (!code) {
    const error = errorOf(() => resets.start(email), "We couldn't send a code to this address.");
    return error ? askForEmail(error) : askForCode(email);
  }
  if (!password) {
    const error = errorOf(() => resets.check(email, code), 'This code is not right.');
    // After a refusal the same question comes back with the error, and the e-mail is kept.
    return error ? askForCode(email, error) : askForPassword(email, code);
  }
  const error = errorOf(() => resets.reset(email, code, password), 'There is no account for this address.');
  return error ? askForPassword(email, code, error) : done();
}
