import { type Ref, useEffect, useRef, useState } from 'react';
import { actionOpenLiveHelpOverlay } from '@/config/linkActions';
import type { FabWidgetHandle } from '@/ui/screen/supportButton';
import { TechSupportOption } from './techSupportOption';

/**
 * Answers the link to live help as a tap on the screen's support button would. Hand the result to the `Container` as
 * its `fabRef`: the button may load after the screen. A link that is opened once more brings new parameters.
 */
export function useLiveHelpLink(params: { action?: string } | undefined): Ref<FabWidgetHandle> {
  const [button, setButton] = useState<FabWidgetHandle | null>(null);
  const answered = useRef<object>(undefined);
  useEffect(() => {
    if (!button || params?.action !== actionOpenLiveHelpOverlay || answered.current === params) return;
    answered.current = params;
    button.onFABPress();
    button.onOptionPress(TechSupportOption.DEVICE);
  }, [button, params]);
  return setButton;
}
