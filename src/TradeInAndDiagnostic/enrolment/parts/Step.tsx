/*
 * Gives the steps of the enrolment their common frame: an optional navigation bar on top, headings
 * and content in a scrolling body, and the buttons handed to that body separately. The Continue
 * button and the text styles are shared from here, so a change to them shows in each step that
 * uses them.
 */
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FlowBody } from '../../parts/FlowBody';
import { NavigationBar, type NavigationBarProps } from '../NavigationBar';

interface StepProps {
  /**
   * Without it the step has no navigation bar, and so no way back or out up there.
   */
  bar?: NavigationBarProps;
  /** Names the test, above the heading. */
  subtitle?: string;
  /**
   * The subtitle is drawn only together with a heading.
   */
  heading?: string;
  buttons: ReactNode;
}

/** A screen of the enrolment. */
export function Step({ bar, subtitle, heading, buttons, children }: PropsWithChildren<StepProps>) {
  return (
    <FlowBody
      topElements={bar && <NavigationBar {...bar} />}
      buttons={buttons}
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
    >
      {heading && (
        <Headings>
          {subtitle && <QuietText>{subtitle}</QuietText>}
          <Title2 accessibilityRole="header">{heading}</Title2>
        </Headings>
      )}
      {children}
    </FlowBody>
  );
}

/**
 * The caller's props come last, so they can replace the `testID`; the type keeps the title fixed.
 */
export const ContinueButton = (button: Omit<ComponentProps<typeof DarkButton>, 'title'>) => (
  <DarkButton testID="continue-btn" title={localize('BUTTON')('Continue')} {...button} />
);

const Headings = styled(View, { gap: 4 });
export const QuietText = styled(Body, { opacity: 0.7 });
export const CentredText = styled(Body, { textAlign: 'center' });
export const LinkText = styled(Body, { color: theme.colors.linkTextColor });
