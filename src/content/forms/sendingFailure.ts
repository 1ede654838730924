import { localize } from '@/localization/localize';
import { useAboveTabBar } from '@/ui/toasts/aboveTabBar';
import { toast } from '@/ui/toasts/toast';

export const sendingFailure = localize('TITLE')(
  'An error occurred, please check your connection and try again',
);

/** The form has thanked the user and closed by then, so they would believe that their words arrived. */
export function useSendingFailure(sender: string) {
  const toastOffset = useAboveTabBar();
  return (error: Error): void => {
    console.warn(`${sender}: ${error.message}`);
    toast.show({ type: 'failure_toast', data: { message: sendingFailure, toastOffset } });
  };
}
