import { useEffect, useEffectEvent, useState } from 'react';
import type { WebViewSource } from '@/platform/WebView';
import { whenAnswered } from '../helpers/whenAnswered';
import { signOnToPortal } from './signOnToPortal';
import { getInjectableSsoJS } from './tokenStorage';

/** How the user is signed on to a page: by a form for the identity provider, or by tokens in the page's storage. */
export type SsoMethod = 'none' | 'saml' | 'tokens';

interface Page {
  ssoReady: true;
  initialSource: WebViewSource;
  /** For the pages of the site that was asked for; nobody else may get the tokens. */
  injectedJS?: string;
}

async function signOn(uri: string, method: SsoMethod): Promise<Page> {
  if (method === 'saml') return { ssoReady: true, initialSource: await signOnToPortal(uri) };
  return { ssoReady: true, initialSource: { uri }, injectedJS: await getInjectableSsoJS() };
}

/** The page to show, once the user is signed on. */
export function useSso(
  uri: string,
  method: SsoMethod,
  onError: (description: string, code?: string | number) => void,
): Page | { ssoReady: false } {
  const [signedOn, setSignedOn] = useState<Page>();
  const report = useEffectEvent(onError);
  useEffect(() => {
    if (method === 'none') return undefined;
    return whenAnswered(signOn(uri, method), setSignedOn, ({ message, code }) => report(message, code));
  }, [uri, method]);
  return method === 'none' ? { ssoReady: true, initialSource: { uri } } : (signedOn ?? { ssoReady: false });
}
