import { isIOS } from '@/platform/operatingSystem';

/** An iPhone has one colour for both and thins it where it marks text; Android would cover the text with it. */
export const cursorColors = (color: string) =>
  isIOS ? { selectionColor: color } : { cursorColor: color, selectionHandleColor: color };
