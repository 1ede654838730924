import { localize } from '@/localization/localize';

const label = localize('LABEL');

/** Each stands in its screen's header and above its list. */
export const listTitles = {
  LIFESTYLE: label('Lifestyle Content'),
  MANUALS: label('User Manuals'),
  VIDEOS: label('Videos'),
  HOWTO: label('How-To Guides'),
  TROUBLESHOOTING: label('Troubleshooting Guides'),
};
