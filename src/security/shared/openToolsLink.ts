/*
 * Builds links in the app's own scheme and follows them, dropping a rejection, so callers never
 * learn of a failure.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { ignore } from '@/services/helpers/ignore';
import { handleDeeplink } from '@/services/navigation/handleDeeplink';

const { deepLinkSchema } = whiteLabelConfiguration;

/**
 * Joined as they are, so the path starts without a slash.
 */
export const linkTo = (path: string): string => deepLinkSchema + path;

/** The tools screen opens when the link can't. */
export const openToolsLink = (link: string): void =>
  void handleDeeplink(link, linkTo('home/extras')).catch(ignore);
