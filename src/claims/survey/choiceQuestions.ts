/*
 * Holds the survey's rating questions as plain data, each with its scale, its wording and the
 * screen that follows. Choice looks an entry up by its key, shows the scale through NPSList and
 * passes next to useSurveyStep. The order of the survey is therefore set by the next fields and
 * not by the order of the entries.
 */
import { localize } from '@/localization/localize';
import type { NPSScale } from './NPSList';
import type { NextStep } from './useSurveyStep';

export interface ChoiceQuestion extends NPSScale {
  /** By which answers are reported, whatever language the user reads. */
  question: string;
  next: NextStep;
}

const label = localize('LABEL');

/**
 * satisfies checks each entry but keeps the exact keys, from which Choice derives the names it
 * accepts. A label's index must lie between low and high, or no row shows it.
 */
export const choiceQuestions = {
  NPSRecommend: {
    question:
      'Based on your experience today, how likely are you to recommend our program to a friend or colleague?',
    header: label(
      'Based on your experience today, how likely are you to recommend our program to a friend or colleague?',
    ),
    low: 0,
    high: 10,
    labels: [
      { index: 0, label: label('Not Likely') },
      { index: 10, label: label('Very Likely') },
    ],
    next: 'ClaimsNPSEaseOfUseScreen',
  },
  NPSEaseOfUse: {
    question: 'How easy was it to file your claim today?',
    header: label('How easy was it to file your claim today?'),
    low: 1,
    high: 5,
    labels: [
      { index: 1, label: label('Very Difficult') },
      { index: 5, label: label('Very Easy') },
    ],
    next: 'ClaimsNPSTimeSpentScreen',
  },
  NPSTimeSpent: {
    question: 'How much time did it take you to file your claim?',
    header: label('How much time did it take you to file your claim?'),
    low: 1,
    high: 3,
    labels: [
      { index: 1, label: label('More than Expected') },
      { index: 2, label: label('As Expected') },
      { index: 3, label: label('Faster than Expected') },
    ],
    next: 'ClaimsNPSFeedbackScreen',
  },
} satisfies Record<string, ChoiceQuestion>;
