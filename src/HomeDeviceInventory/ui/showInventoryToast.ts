import { toast } from '@/ui/toasts/toast';

export const showInventoryToast = (message: string): void =>
  toast.show({ type: 'success_toast', data: { message, toastOffset: 48 } });
