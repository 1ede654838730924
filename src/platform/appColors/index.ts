export interface AppColors {
  brandColor: string;
  scheme: 'light' | 'dark';
}

/** Lets embedded pages take on the app's colours. Only a browser lets a page see what stands around it. */
export const showAppColors = (_colors: AppColors): void => undefined;
