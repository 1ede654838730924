/*
 * Shows a full-screen interruption notice whose retry calls the caller's action; the wording fits
 * both a failed submission and a failed read of the summary.
 */
import { localize } from '@/localization/localize';
import { ErrorView } from '@/ui/screen/ErrorView';
import { InterruptionPicture } from '../../parts/outcomePictures';

const title = localize('TITLE')('Temporary interruption');
const message = localize('LABEL')("We're experiencing a brief delay. Please try reloading the page again.");

export const GroupTestSummarySubmissionError = ({ retryAction }: { retryAction: () => void }) => (
  <ErrorView
    fullScreen
    icon={<InterruptionPicture />}
    title={title}
    message={message}
    retryAction={retryAction}
  />
);
