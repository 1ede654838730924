import { useState } from 'react';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { localize } from '@/localization/localize';
import { Body1, Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FeedbackThankYouModal } from '../FeedbackThankYouModal';
import { Sentiment } from '../Sentiment';
import { AsyncActionButton } from './AsyncActionButton';
import { FormPage } from './FormPage';
import { type CategoryRow, CategoryRows, CommentField } from './formFields';
import type { ContentForm } from './useContentForm';

type Reason = QuenbyContent.ContentItemFeedbackCategory;

interface FeedbackViewProps {
  form: ContentForm<Reason>;
  /** The rating is on its way. */
  loading: boolean;
  /** Answers whether the rating is recorded, after one more try if it wasn't. */
  ensureRating: () => Promise<boolean>;
  onSubmitPress: () => void;
  onClosePress: () => void;
}

const label = localize('LABEL');
const texts = {
  question: label('What did you not like?'),
  improve: label('How can we improve?'),
  placeholder: label('Let us know here (optional)'),
  submit: localize('BUTTON')('Submit'),
  failure: localize('TITLE')('An error occurred, please check your connection and try again'),
};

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
          setThanking(false);
          onSubmitPress();
        }}
      />
    </>
  );
}

function ContentFeedbackFillableFormView({
  form,
  loading,
  ensureRating,
  onSubmitPress,
  onClosePress,
}: FeedbackViewProps) {
  const [hasFailed, setFailed] = useState(false);
  const [failures, setFailures] = useState(0);

  async function submit() {
    setFailed(false);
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
      <Title3 accessibilityRole="header">{texts.question}</Title3>
      <CategoryRows rows={reasons} form={form} />
      <Title3 accessibilityRole="header">{texts.improve}</Title3>
      <CommentField label={texts.improve} placeholder={texts.placeholder} form={form} />
      {hasFailed && <Failure accessibilityRole="alert">{texts.failure}</Failure>}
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

const Failure = styled(Body1, { color: theme.colors.redErrorColor });
