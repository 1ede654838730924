/*
 * Turns texts into description paragraphs, with a bold opening where there is one.
 */
import { Fragment } from 'react';
import { getDescriptionBoldText, getDescriptionText } from './alertTexts';
import { sentence } from './sentence';

/** With two texts, the first is its bold opening. */
export type Paragraph = string | readonly [opening: string, rest: string];

/**
 * The text itself is the key, a pair being joined by a comma, so the paragraphs of one list must
 * differ.
 */
export const Paragraphs = ({ paragraphs }: { paragraphs: readonly Paragraph[] }) =>
  paragraphs.map((paragraph) => (
    <Fragment key={String(paragraph)}>
      {getDescriptionText(
        typeof paragraph === 'string'
          ? paragraph
          : sentence(getDescriptionBoldText(paragraph[0]), paragraph[1]),
      )}
    </Fragment>
  ));
