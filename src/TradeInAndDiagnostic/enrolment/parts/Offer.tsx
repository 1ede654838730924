/*
 * Lays out a message step with two buttons, the dark one to accept and the bordered one to
 * decline. The picture, title and text pass through unchanged to the message, and the children
 * follow below it.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { DarkButton, LightBorderedButton } from '@/ui/buttons/PillButtons';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import type { NavigationBarProps } from '../NavigationBar';
import { Step } from './Step';

/**
 * Spread straight into a button, so the names must match the button's props.
 */
interface Way {
  title: string;
  onPress: () => void;
}

interface OfferProps {
  bar?: NavigationBarProps;
  picture: ReactNode;
  title: string;
  text?: string;
  accept: Way;
  decline: Way;
}

/** A picture and a message, with a way on and a way out. */
export const Offer = ({ bar, accept, decline, children, ...message }: PropsWithChildren<OfferProps>) => (
  <Step
    bar={bar}
    buttons={
      <>
        <DarkButton {...accept} />
        <LightBorderedButton {...decline} style={{ marginTop: 0 }} />
      </>
    }
  >
    <OutcomeMessage {...message} />
    {children}
  </Step>
);
