/*
 * Defines the condition questions that users answer about a phone or tablet and about a
 * smartwatch. The type constants number the questions, condition puts that number into the title,
 * and asks shapes the question with its supporting points. Constants and lists have to stay in
 * step: a question's place in its list must agree with its type.
 */
import { localize } from '@/localization/localize';
import type { DeviceConditionQuestion } from '@/platform/hardwareTests';

const label = localize('LABEL');

// A question's type is its position from 1, while the `id` of its result counts from 0.
export const PhoneTabletQuestionType = {
  BATTERY_CONDITION: '1',
  PHYSICAL_CONDITION: '2',
  SCREEN_CONDITION: '3',
  ONLY_AUTHORIZED_REPAIR: '4',
} as const;

/**
 * The numbers differ from those for phones and tablets: the battery is '4' here but '1' there. A
 * type therefore means nothing without knowing which kind of device was asked about.
 */
export const SmartWatchQuestionType = {
  IS_FULLY_FUNCTIONAL: '1',
  PHYSICAL_CONDITION: '2',
  SCREEN_CONDITION_AND_ONLY_AUTHORIZED_REPAIR: '3',
  BATTERY_CONDITION: '4',
} as const;

/**
 * The first text is the question itself, and those after it become its supporting points in the
 * given order.
 */
const asks = (question: string, ...additionalDetails: string[]) => ({ question, additionalDetails });

/**
 * The total is fixed, so type '2' gives '(2/4)' in either list. Adding or removing a question
 * means changing the total as well as the type constants.
 */
const condition = (
  questionNum: string,
  questionSummary: string,
  ...details: DeviceConditionQuestion['details']
): DeviceConditionQuestion => ({
  title: label('Device Condition ({{questionNum}}/{{totalNum}})', { questionNum, totalNum: '4' }),
  questionSummary,
  details,
});

/**
 * Shared by both lists: it is a question of its own for phones and tablets, and the second part of
 * the screen question for smartwatches.
 */
const authorisedRepairs = asks(
  label('Were all previous repairs completed by an authorised repairer using genuine parts?'),
  label("If your device has not been repaired previously, please select 'yes'"),
);

/**
 * The order follows PhoneTabletQuestionType: the battery question has type '1' and stands at index
 * 0, which is the id its result carries. Reordering the entries without the constants would attach
 * answers to the wrong question.
 */
export const phoneTabletUserQuestions: readonly DeviceConditionQuestion[] = [
  condition(
    PhoneTabletQuestionType.BATTERY_CONDITION,
    label('No Service Battery message'),
    asks(
      label('Is your battery in good working order?'),
      label('It can be turned on without needing an external power source'),
      label("In the battery settings, there is no 'Service Battery' message displayed"),
    ),
  ),
  condition(
    PhoneTabletQuestionType.PHYSICAL_CONDITION,
    label('Case and camera free from damage'),
    asks(
      label('Is your device and camera undamaged?'),
      label('No cracks, deep scratches or chips'),
      label('Casing (i.e. device body) is not bent'),
    ),
  ),
  condition(
    PhoneTabletQuestionType.SCREEN_CONDITION,
    label('Display LCD free from damage'),
    asks(
      label('Is the display on your device undamaged?'),
      label('No discolouration, dead spots or pixels'),
      label('No cracks or other cosmetic damage'),
    ),
  ),
  condition(
    PhoneTabletQuestionType.ONLY_AUTHORIZED_REPAIR,
    label('No unauthorised repair(s)'),
    authorisedRepairs,
  ),
];

/**
 * The order follows SmartWatchQuestionType. The third entry passes two details, so screen and
 * repairs are covered under one type and the list stays at four questions.
 */
export const smartWatchUserQuestions: readonly DeviceConditionQuestion[] = [
  condition(
    SmartWatchQuestionType.IS_FULLY_FUNCTIONAL,
    label('Fully functional'),
    asks(
      label('Is your smartwatch in good working order?'),
      label('Able to be paired with a smartphone'),
      label('Working correctly and performing all its intended functions'),
    ),
  ),
  condition(
    SmartWatchQuestionType.PHYSICAL_CONDITION,
    label('Free of physical damage'),
    asks(
      label('Is your smartwatch free from physical damage?'),
      label('No deep scratches or cracks'),
      label('No missing buttons'),
    ),
  ),
  condition(
    SmartWatchQuestionType.SCREEN_CONDITION_AND_ONLY_AUTHORIZED_REPAIR,
    label('Display is functioning and free of third-party parts'),
    asks(
      label('Does your smartwatch have:'),
      label('A fully functioning touch screen'),
      label('An LCD screen free from dead spots or pixels, discolouration and burn-in, and'),
    ),
    authorisedRepairs,
  ),
  condition(
    SmartWatchQuestionType.BATTERY_CONDITION,
    label('Battery is functioning and free of liquid damage'),
    asks(
      label('Does your smartwatch turn on and charge correctly?'),
      label('Stay powered on without connecting to an external power source'),
      label('Free from liquid damage'),
    ),
  ),
];
