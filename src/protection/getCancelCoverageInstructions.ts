/*
 * Chooses the text that tells how to cancel a plan, and makes a phrase in it tappable where an
 * action is given. The key 'qb_home' comes first, then the caller's own text. Both sources can be
 * replaced, which lets a caller supply its own wording.
 */
import type { ComponentProps } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import type { TouchableSubstring } from '@/ui/text/TouchableSubstring';
import { Body } from '@/ui/text/typography';

type TouchableProps = ComponentProps<typeof TouchableSubstring>;

export interface CancelCoverageInstructions {
  staticInstructionText: string;
  /** Where a phrase of the text leads to the documents. */
  touchableProps?: TouchableProps;
}

interface ActionableSource {
  /**
   * Without maybeAction the text is still used, but touchableProps is left out altogether.
   */
  actionableProps: { maybeAction?: () => void; actionableBody: Pick<TouchableProps, 'text' | 'substring'> };
  baseTextStyle?: TouchableProps['baseTextStyle'];
}

const getQBHomeInstructions = (): CancelCoverageInstructions => ({
  staticInstructionText: localize('LABEL')(
    'To cancel your plan, you will need to review your protection documents.',
  ),
});

const getActionableInstructions = ({
  actionableProps: { maybeAction, actionableBody },
  baseTextStyle = Body,
}: ActionableSource): CancelCoverageInstructions => ({
  staticInstructionText: actionableBody.text,
  ...(maybeAction && { touchableProps: { ...actionableBody, baseTextStyle, onPress: maybeAction } }),
});

/**
 * The types are taken from the default functions, so a replacement has to accept and return the
 * same.
 */
interface Overrides {
  whiteLabelKey: string;
  qbhProvider: typeof getQBHomeInstructions;
  actionableProvider: typeof getActionableInstructions;
}

export function getCancelCoverageInstructions({
  actionableProps,
  baseTextStyle,
  whiteLabelKey = whiteLabelConfiguration.whiteLabelKey,
  qbhProvider = getQBHomeInstructions,
  actionableProvider = getActionableInstructions,
}: Partial<ActionableSource & Overrides>): CancelCoverageInstructions {
  // Wins over actionableProps, which are ignored for this key.
  if (whiteLabelKey === 'qb_home') return qbhProvider();
  // An undefined baseTextStyle may be passed on, as the default provider then falls back to Body.
  if (actionableProps) return actionableProvider({ actionableProps, baseTextStyle });
  // Reached with another key and no actionableProps. It is returned as ordinary text, not thrown.
  return { staticInstructionText: 'Error: unexpected case' };
}
