import { useEffect, useState } from 'react';
import type { TechSupportState } from '@/techSupport/useTechSupport';
import { useHold } from '@/ui/loading/Together';

type RemoteSupportState = { state: 'disabled' } | { state: 'enabled'; start: () => Promise<unknown> };

const disabled: RemoteSupportState = { state: 'disabled' };

/** Support that looks at the phone's screen, when the live-support SDK offers it. */
export function useRemoteSupport({
  useTechSupport,
}: {
  useTechSupport: () => TechSupportState;
}): RemoteSupportState {
  const techSupport = useTechSupport();
  const [support, setSupport] = useState<RemoteSupportState>();
  useHold(support === undefined);

  useEffect(() => {
    if (techSupport.type === 'Starting') return undefined;
    if (techSupport.type !== 'Enabled') return setSupport(disabled);
    const { remoteSupport } = techSupport;
    let isCurrent = true;
    void remoteSupport
      .isEnabled()
      .catch(() => false)
      .then((isEnabled) => {
        if (!isCurrent) return;
        setSupport(isEnabled ? { state: 'enabled', start: () => remoteSupport.start() } : disabled);
      });
    return () => {
      isCurrent = false;
    };
  }, [techSupport]);

  return support ?? disabled;
}
