import type { ReactNode } from 'react';
import { BulletTextView, getDescriptionBoldText } from './alertTexts';
import { OrderedList } from './OrderedList';
import { sentence } from './sentence';

/** Plain words, what to look for in the settings, and maybe more plain words. */
export type Step = readonly [before: string, bold?: string, after?: string];

function bullet([before, bold, after]: Step) {
  const parts: ReactNode[] = [before, bold && getDescriptionBoldText(bold), after];
  return <BulletTextView>{sentence(...parts.filter(Boolean))}</BulletTextView>;
}

/** The way through the phone's settings. */
export const Directions = ({ steps }: { steps: readonly Step[] }) => (
  <OrderedList elements={steps.map(bullet)} />
);
