import { aboveSupportButton } from '@/ui/toasts/aboveTabBar';
import { toast } from '@/ui/toasts/toast';

type Outcome = 'success_toast' | 'failure_toast';

export const showInventoryToast = (message: string, type: Outcome = 'success_toast'): void =>
  toast.show({ type, data: { message, toastOffset: aboveSupportButton } });
