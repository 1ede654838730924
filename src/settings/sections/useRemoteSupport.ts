/*
 * Finds out whether remote support can be started, first from the tech support state and then from
 * the SDK behind it. The result carries a start function when it can, and reads as disabled until
 * the answer is there.
 */
import { useEffect, useState } from 'react';
import { whenAnswered } from '@/services/helpers/whenAnswered';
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
  // Undefined means not known yet; disabled is already an answer and ends the hold.
  useHold(support === undefined);

  useEffect(() => {
    if (techSupport.type === 'Starting') return undefined;
    if (techSupport.type !== 'Enabled') return setSupport(disabled);
    const { remoteSupport } = techSupport;
    // The returned value becomes the effect's cleanup. A failed question counts as disabled.
    return whenAnswered(
      remoteSupport.isEnabled(),
      (isEnabled) =>
        setSupport(isEnabled ? { state: 'enabled', start: () => remoteSupport.start() } : disabled),
      () => setSupport(disabled),
    );
  }, [techSupport]);

  return support ?? disabled;
}
