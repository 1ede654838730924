import { useEffect, useState } from 'react';

/** Support that looks at the phone's screen, as the live-support SDK offers it. */
export interface RemoteSupport {
  isEnabled(): Promise<boolean>;
  start(): Promise<unknown>;
}

export type TechSupport = { type: 'Disabled' } | { type: 'Enabled'; remoteSupport: RemoteSupport };

type RemoteSupportState = { state: 'disabled' } | { state: 'enabled'; start: RemoteSupport['start'] };

const disabled: RemoteSupportState = { state: 'disabled' };

export function useRemoteSupport({
  useTechSupport,
}: {
  useTechSupport: () => TechSupport;
}): RemoteSupportState {
  const techSupport = useTechSupport();
  const [support, setSupport] = useState(disabled);

  useEffect(() => {
    if (techSupport.type !== 'Enabled') return setSupport(disabled);
    const { remoteSupport } = techSupport;
    let isCurrent = true;
    remoteSupport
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

  return support;
}
