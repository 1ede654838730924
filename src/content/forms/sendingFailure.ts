import { localize } from '@/localization/localize';
import { toast } from '@/ui/toasts/toast';

export const sendingFailure = localize('TITLE')(
  'An error occurred, please check your connection and try again',
);

/** The form has thanked the user and closed by then, so they would believe that their words arrived. */
export const tellSendingFailure = (sender: string) => (error: Error) => {
  console.warn(`${sender}: ${error.message}`);
  toast.show({ type: 'failure_toast', data: { message: sendingFailure } });
};
