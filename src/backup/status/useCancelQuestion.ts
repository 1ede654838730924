import { useEffect, useRef } from 'react';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

const button = localize('BUTTON');

/** Asks before a run is cancelled. A "Yes" counts only while the asking view is shown: the run may have ended. */
export function useCancelQuestion(title: string, message: string, onCancel: () => void): () => void {
  const cancel = useRef<() => void>(undefined);
  useEffect(() => {
    cancel.current = onCancel;
    return () => {
      cancel.current = undefined;
    };
  }, [onCancel]);
  const buttons = [{ text: button('No') }, { text: button('Yes'), onPress: () => cancel.current?.() }];
  return () => systemAlert.alert(title, message, buttons, { cancelable: true });
}
