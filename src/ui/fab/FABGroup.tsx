import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabHeight } from '../screen/supportButton';
import { CollapsibleFAB } from './CollapsibleFAB';
import { inset, rightInset } from './measures';
import { SpeedDial, type SpeedDialAction } from './SpeedDial';

interface FABGroupProps {
  icon: ReactNode;
  label?: string;
  accessibilityHint?: string;
  backgroundColor: string;
  foregroundColor: string;
  isVisible?: boolean;
  isExtended?: boolean;
  isTabBarShown?: boolean;
  onPress?: () => void;
  /** With any, a press opens the speed dial. */
  actions?: readonly SpeedDialAction[];
  /** Counts until the user first opens or closes the speed dial. */
  isOpen?: boolean;
  /** Acts as a press each time that it turns true. */
  forceOpen?: boolean;
  onFabWidth?: (width: number) => void;
  isTooltipEnabled?: boolean;
  addAccountTooltipText?: string;
}

/** A floating button at the bottom right of its parent, with a speed dial. */
export function FABGroup({
  label = '',
  isVisible = true,
  actions = [],
  forceOpen = false,
  ...props
}: FABGroupProps) {
  const { bottom } = useSafeAreaInsets();
  const [chosenOpen, setOpen] = useState<boolean>();
  const isOpen = chosenOpen ?? props.isOpen ?? false;

  const press = () => {
    props.onPress?.();
    if (actions.length > 0) setOpen(true);
  };
  const pressByForce = useEffectEvent(press);
  useEffect(() => {
    if (forceOpen) pressByForce();
  }, [forceOpen]);

  return (
    <>
      <CollapsibleFAB
        label={label}
        accessibilityHint={props.accessibilityHint}
        icon={props.icon}
        color={props.backgroundColor}
        accentColor={props.foregroundColor}
        visible={isVisible && !isOpen}
        extended={props.isExtended}
        onPress={press}
        // A browser reports no width for what is hidden.
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && props.onFabWidth?.(layout.width)}
        style={[styles.button, { bottom: inset + (props.isTabBarShown ? 0 : bottom) }]}
        isTooltipEnabled={props.isTooltipEnabled}
        addAccountTooltipText={props.addAccountTooltipText}
        arrowStyleTooltip={styles.arrow}
        topAdjustmentTooltip={-100}
      />
      <SpeedDial
        label={label}
        isOpen={isVisible && isOpen}
        onClose={() => setOpen(false)}
        actions={actions}
        backgroundColor={props.backgroundColor}
        foregroundColor={props.foregroundColor}
        paddingBottom={bottom + (props.isTabBarShown ? TabHeight : 0)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: rightInset },
  arrow: { position: 'absolute', right: 10, left: 290 },
});
