import { createElement, Fragment, type ReactElement, type ReactNode } from 'react';

/** The parts of a sentence, plain or emphasised, with a space between them. */
export const sentence = (...parts: ReactNode[]): ReactElement =>
  createElement(Fragment, null, ...parts.flatMap((part, index) => (index === 0 ? part : [' ', part])));
