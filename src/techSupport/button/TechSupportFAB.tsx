/*
 * Draws the floating support button from a list of options, and nothing for an empty list. With
 * several options each becomes an action of the speed dial, which reports its own choice. With one
 * option no actions are passed, and the handler for the press reports that option itself.
 */
import { useMemo } from 'react';
import { localize } from '@/localization/localize';
import { FABGroup } from '@/ui/fab/FABGroup';
import { getFontBasedScale } from '@/ui/text/getFontBasedScale';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CarrierSupportIcon, DeviceSupportIcon, InverseAgentIcon, PolicySupportIcon } from '../offer/icons';
import { TechSupportOption } from '../techSupportOption';

const label = localize('LABEL');

/**
 * Every option that can be passed in needs an entry here, since taking `text` and `Icon` from a
 * missing one would throw.
 */
const entries = {
  [TechSupportOption.DEVICE]: { text: label('Tech Support'), Icon: DeviceSupportIcon },
  [TechSupportOption.CLAIMS]: { text: label('File a Claim'), Icon: PolicySupportIcon },
  [TechSupportOption.POLICY]: { text: label('Coverage and Claims'), Icon: PolicySupportIcon },
  [TechSupportOption.CARRIER]: { text: label('Account and Billing'), Icon: CarrierSupportIcon },
  [TechSupportOption.PRIVACY]: { text: label('Help Center'), Icon: DeviceSupportIcon },
};

interface TechSupportFABProps {
  options: readonly TechSupportOption[];
  onPress?: () => void;
  onOptionPress?: (option: TechSupportOption) => void;
  /**
   * Goes to `FABGroup` untouched with the rest of `group`, as do `isTabBarShown` and `forceOpen`.
   */
  onFabWidth?: (width: number) => void;
  isTabBarShown: boolean;
  extended: boolean;
  forceOpen?: boolean;
}

/** A single option is chosen by the press itself; several open a speed dial. */
export function TechSupportFAB({ options, onPress, onOptionPress, extended, ...group }: TechSupportFABProps) {
  const { primaryMain, white, black } = useTheme().colors;
  // A list of CLAIMS alone gives CLAIMS; DEVICE and CLAIMS together give undefined and leave the
  // choice to the dial.
  const onlyOption = options.length === 1 ? options[0] : undefined;
  // Hooks must run in the same order on each render, so this stands above the early return for an
  // empty list.
  const actions = useMemo(
    () =>
      options.map((option) => {
        const { text, Icon } = entries[option];
        return {
          label: text,
          icon: () => <Icon fill={primaryMain} />,
          onPress: () => onOptionPress?.(option),
          style: { backgroundColor: white },
          labelStyle: { backgroundColor: white },
          labelTextColor: black,
        };
      }),
    [options, primaryMain, white, black, onOptionPress],
  );
  const iconSize = 24 * getFontBasedScale(0.7);
  // It stands there as soon as there is something to choose, where a hidden one would have to fade in.
  if (options.length === 0) return null;

  return (
    <FABGroup
      {...group}
      label={label('Live Support')}
      accessibilityHint={label('Activate for live support options')}
      icon={<InverseAgentIcon width={iconSize} height={iconSize} fill={white} />}
      backgroundColor={primaryMain}
      foregroundColor={white}
      isExtended={extended}
      actions={onlyOption === undefined ? actions : undefined}
      onPress={() => {
        // The press is reported before the choice, so a caller that listens to both hears them in
        // that order.
        onPress?.();
        if (onlyOption !== undefined) onOptionPress?.(onlyOption);
      }}
    />
  );
}
