import { appendingQueryParameter } from '@/ui/web/appendingQueryParameter';

/** Tells the portal that it is shown inside the app. */
export const urlWithQBHParams = (url: string): string => appendingQueryParameter(url, 'isNative', 'true');
