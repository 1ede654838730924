/*
 * Asks a yes or no question and holds the choice in its own state until Continue is pressed.
 * Choosing only marks an answer; the press then runs the `onContinue` of the marked one.
 */
import { type PropsWithChildren, useState } from 'react';
import { Choice } from '../../tradeIn/parts/stepParts';
import type { NavigationBarProps } from '../NavigationBar';
import { ContinueButton, Step } from './Step';

interface Answer {
  text: string;
  onContinue: () => void;
}

interface QuestionProps {
  bar: NavigationBarProps;
  heading: string;
  yes: Answer;
  no: Answer;
}

/** Continue does nothing until one of the two answers is chosen. */
export function Question({ bar, heading, children, ...answers }: PropsWithChildren<QuestionProps>) {
  const [chosen, choose] = useState<'yes' | 'no'>();
  // What is left in `answers` is just `yes` and `no`, so the option values serve as its keys.
  const options = (['yes', 'no'] as const).map((value) => ({ value, text: answers[value].text }));
  return (
    <Step
      bar={bar}
      heading={heading}
      buttons={<ContinueButton onPress={() => chosen && answers[chosen].onContinue()} />}
    >
      <Choice label={heading} options={options} selected={chosen} onSelect={choose} />
      {children}
    </Step>
  );
}
