/*
 * Signs the user on to a portal by SAML. The gateway issues an assertion, which is written into a
 * small page whose form posts itself to the identity provider as soon as it loads. Without an
 * assertion it throws, so a web view never gets a form with nothing to post.
 */
import { OKTA_SAML_POST_URI } from '@/config/environment';
import type { WebViewSource } from '@/platform/WebView';
import { clientPromise } from '../client/client';
import { CREATE_SAML_ASSERTION } from './singleSignOn.graphql';

/**
 * useSso passes `code` on to its error callback together with the message.
 */
class SignOnError extends Error {
  code = 'sso';
}

async function getSamlAssertion(): Promise<string | null | undefined> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: CREATE_SAML_ASSERTION,
    variables: { input: {} },
    context: { realm: 'user' },
    fetchPolicy: 'no-cache',
  });
  return data?.createSamlAssertion?.samlAssertion;
}

/** A page that hands the user's assertion to the identity provider, which leads on to the target. */
export async function signOnToPortal(target: string): Promise<WebViewSource> {
  const assertion = await getSamlAssertion();
  if (!assertion) throw new SignOnError('No assertion returned');
  return { html: getSamlHtml(OKTA_SAML_POST_URI, assertion, target) };
}

/**
 * SAMLResponse and RelayState are the field names that SAML's POST binding prescribes, so they
 * can't be renamed.
 */
export const getSamlHtml = (action: string, assertion: string, target: string): string =>
  `<!doctype html><html><head></head><body onload="document.forms[0].submit()">
<form id="qb_inject_form" method="post" action="${inAttribute(action)}">
<input type="hidden" id="qb_inject_saml" name="SAMLResponse" value="${inAttribute(assertion)}">
<input type="hidden" id="qb_inject_dest" name="RelayState" value="${inAttribute(target)}">
</form></body></html>`;

/**
 * The ampersand must go first. A quote becomes &quot; this way, but in the reverse order that
 * would be escaped again, to &amp;quot;.
 */
const inAttribute = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');
