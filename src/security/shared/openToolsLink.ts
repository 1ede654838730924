import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { handleDeeplink } from '@/diagnostics/handleDeeplink';
import { ignore } from '@/services/helpers/ignore';

const { deepLinkSchema } = whiteLabelConfiguration;

export const linkTo = (path: string): string => deepLinkSchema + path;

/** The tools screen opens when the link can't. */
export const openToolsLink = (link: string): void =>
  void handleDeeplink(link, linkTo('home/extras')).catch(ignore);
