import { localize } from '@/localization/localize';
import { aboveSupportButton } from '@/ui/toasts/aboveTabBar';
import { toast } from '@/ui/toasts/toast';

/** For a tap that was refused and would otherwise seem to have done nothing. */
export const tellFailure = (): void =>
  toast.show({
    type: 'failure_toast',
    data: {
      message: localize('LABEL')('Something went wrong, please try again.'),
      toastOffset: aboveSupportButton,
    },
  });
