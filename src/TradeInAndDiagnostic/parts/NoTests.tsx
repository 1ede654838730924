import type { PropsWithChildren } from 'react';
import { localize } from '@/localization/localize';
import { FlowBody } from './FlowBody';
import { OutcomeMessage } from './OutcomeMessage';
import { NoTestsPicture } from './outcomePictures';

const title = localize('TITLE')('This phone can’t be tested here');

/** The first screen of a flow of tests, in a build that has none. `children` say where the user can go instead. */
export const NoTests = ({
  text,
  showFAB,
  children,
}: PropsWithChildren<{ text?: string; showFAB?: boolean }>) => (
  <FlowBody showFAB={showFAB}>
    <OutcomeMessage picture={<NoTestsPicture />} title={title} text={text} />
    {children}
  </FlowBody>
);
