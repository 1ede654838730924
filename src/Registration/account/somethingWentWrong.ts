import { localize } from '@/localization/localize';

/** What a failure without a text of its own says. */
export const somethingWentWrong = () => localize('LABEL')('Something went wrong, please try again.');
