import { useEffect, useState } from 'react';
import { getAppInstall } from '@/services/features/features';

/** A number that is no longer than its ending shows nothing of itself. */
export const maskLineNumber = (lineNumber?: string | null): string =>
  `(***)\u00a0***-${lineNumber && lineNumber.length > 4 ? lineNumber.slice(-4) : ''}`;

/** Empty until the install has been read. */
export function useMaskedLineNumber(): string {
  const [masked, setMasked] = useState('');
  useEffect(() => {
    getAppInstall().then(
      (install) => setMasked(maskLineNumber(install?.lineNumber)),
      () => setMasked(maskLineNumber()),
    );
  }, []);
  return masked;
}
