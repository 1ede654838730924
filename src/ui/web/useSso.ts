import { useEffect, useEffectEvent, useState } from 'react';
import type { WebViewSource } from '@/platform/WebView';
import { signOnToPortal } from './signOnToPortal';
import { getInjectableSsoJS } from './tokenStorage';

/** How the user is signed on to a page: by a form for the identity provider, or by tokens in the page's storage. */
export type SsoMethod = 'none' | 'saml' | 'tokens';

export type ReportError = (description: string, code?: string | number) => void;

interface Page {
  source: WebViewSource;
  /** For the pages of the site that was asked for; nobody else may get the tokens. */
  script?: string;
}

async function signOn(uri: string, method: SsoMethod): Promise<Page> {
  if (method === 'saml') return { source: await signOnToPortal(uri) };
  return { source: { uri }, script: await getInjectableSsoJS() };
}

/** The page to show, once the user is signed on. */
export function useSso(uri: string, method: SsoMethod, onError: ReportError): Page | undefined {
  const [signedOn, setSignedOn] = useState<Page>();
  const report = useEffectEvent(onError);
  useEffect(() => {
    if (method === 'none') return undefined;
    let isCurrent = true;
    signOn(uri, method).then(
      (page) => isCurrent && setSignedOn(page),
      (error) => isCurrent && report(error.message, error.code),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, method]);
  return method === 'none' ? { source: { uri } } : signedOn;
}
