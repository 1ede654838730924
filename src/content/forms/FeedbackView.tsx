/*
 * Asks the user what was wrong with a content item and thanks them afterwards. The chosen reasons
 * and the comment belong to the caller, while the modal, the failure message and the number of
 * failures are kept here. A press first makes sure that the rating itself is recorded. If it is,
 * the thank-you modal opens, and its dismissal calls the caller's `onSubmitPress`; if not, the
 * form stays open with a message and a fresh button.
 */
import { useState } from 'react';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { localize } from '@/localization/localize';
import { Announced } from '@/ui/accessibility/Announced';
import { Body1, Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FeedbackThankYouModal } from '../feedback/FeedbackThankYouModal';
import { Sentiment } from '../feedback/Sentiment';
import { AsyncActionButton } from './AsyncActionButton';
import { FormPage } from './FormPage';
import { type CategoryRow, CategoryRows, CommentField, type FormFields } from './formFields';
import { sendingFailure } from './sendingFailure';

type Reason = QuenbyContent.ContentItemFeedbackCategory;

interface FeedbackViewProps extends FormFields<Reason> {
  /** The rating is on its way. */
  loading: boolean;
  /** Answers whether the rating is recorded, after one more try if it wasn't. */
  ensureRating: () => Promise<boolean>;
  /**
   * Comes only after a recorded rating and a dismissed modal, never directly from the button.
   */
  onSubmitPress: () => void;
  onClosePress: () => void;
}

const label = localize('LABEL');
const texts = {
  selectChoiceLabel: label('What did you not like?'),
  commentsLabel: label('How can we improve?'),
  placeholder: label('Let us know here (optional)'),
  submit: localize('BUTTON')('Submit'),
};

/**
 * The categories are typed by the content client, so one that it doesn't know fails to compile.
 */
const reasons: CategoryRow<Reason>[] = [
  { category: 'OUTDATED', text: label('Content is out-of-date') },
  { category: 'INACCURATE', text: label('Content is inaccurate') },
  { category: 'IRRELEVANT', text: label('Content is irrelevant') },
  { category: 'OTHER', text: label('Other') },
];

export function FeedbackView({ onSubmitPress, ...fillable }: FeedbackViewProps) {
  const [isThanking, setThanking] = useState(false);
  return (
    <>
      <ContentFeedbackFillableFormView {...fillable} onSubmitPress={() => setThanking(true)} />
      <FeedbackThankYouModal
        visible={isThanking}
        sentiment={Sentiment.NEGATIVE}
        onDismiss={() => {
          // Until this point the caller has heard nothing of the submission; the reasons and the
          // comment are still only in its form state.
          setThanking(false);
          onSubmitPress();
        }}
      />
    </>
  );
}

/**
 * A reason is required and the comment is optional. `loading` goes to the button alone: a press
 * made while the rating is still on its way is held there, and `submit` starts when the rating has
 * ended.
 */
function ContentFeedbackFillableFormView({
  loading,
  ensureRating,
  onSubmitPress,
  onClosePress,
  ...form
}: FeedbackViewProps) {
  const [hasFailed, setFailed] = useState(false);
  // Only counts up, as the button's key. The button stays spent after a press, so the step from 0
  // to 1 replaces it with a new one that can be pressed.
  const [failures, setFailures] = useState(0);

  async function submit() {
    // Takes the old message away before the new try, so that a second failure appears as new text.
    setFailed(false);
    // Has to resolve with false on failure and not reject. A rejection would skip the lines below,
    // leaving a spent button and no message.
    const isRecorded = await ensureRating();
    setFailed(!isRecorded);
    if (isRecorded) onSubmitPress();
    else setFailures((count) => count + 1);
  }

  return (
    <FormPage
      onClosePress={onClosePress}
      closeButtonTestID="content-feedback-fillable-form-view-close-button"
    >
      <Title3 accessibilityRole="header">{texts.selectChoiceLabel}</Title3>
      <CategoryRows rows={reasons} {...form} />
      <Title3 accessibilityRole="header">{texts.commentsLabel}</Title3>
      <CommentField label={texts.commentsLabel} placeholder={texts.placeholder} {...form} />
      <Announced as={Failure} accessibilityRole="alert">
        {hasFailed && sendingFailure}
      </Announced>
      <AsyncActionButton
        // Each failure gives the user a new press.
        key={failures}
        submitButtonText={texts.submit}
        loading={loading}
        disabled={form.selectedCategories.length === 0}
        onPress={submit}
      />
    </FormPage>
  );
}

/**
 * Can stand below its use because it is read only while drawing, when the module has long been
 * evaluated.
 */
const Failure = styled(Body1, { color: theme.colors.redErrorColor });
