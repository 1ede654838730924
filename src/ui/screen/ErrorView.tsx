/*
 * Draws a centred column of icon, title and message, with a button below when there is something
 * to retry. What the caller leaves out falls back to a warning sign and a text about the
 * connection.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '../buttons/PillButtons';
import { TintedDisc } from '../icons/TintedDisc';
import { WarningTriangleIcon } from '../icons/WarningTriangleIcon';
import { Body, Headline } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';

const defaultTitle = localize('TITLE')('Oops');
const defaultMessage = localize('LABEL')(
  'An issue with your connection occurred. Check your network settings and try again.',
);
const tryAgain = localize('BUTTON')('Try Again');

/**
 * A component of its own, because its colour comes from a hook: that hook runs only where the
 * default icon is really drawn.
 */
const WarningSign = () => (
  <TintedDisc size={64} color={useTheme().colors.warningIconColor}>
    <WarningTriangleIcon />
  </TintedDisc>
);

interface ErrorViewProps {
  /**
   * Only undefined brings the default sign; null draws no icon at all.
   */
  icon?: ReactNode;
  title?: string;
  message?: string;
  /** As high as its container, with the button at the foot. */
  fullScreen?: boolean;
  /**
   * Without it, neither the button nor the foot that holds it is drawn.
   */
  retryAction?: () => void;
}

/** Stands where something didn't load. */
export const ErrorView = ({
  icon = <WarningSign />,
  title = defaultTitle,
  message = defaultMessage,
  fullScreen = false,
  retryAction,
}: ErrorViewProps) => (
  <View style={[styles.panel, fullScreen && styles.fullScreen]}>
    {icon}
    <Headline accessibilityRole="header">{title}</Headline>
    <Body style={styles.message}>{message}</Body>
    {retryAction && (
      <View style={styles.foot}>
        <DarkButton title={tryAgain} onPress={retryAction} />
      </View>
    )}
  </View>
);

/**
 * The foot takes the height that is left over. Only a full-screen panel has any, so elsewhere the
 * button follows the message directly.
 */
const styles = StyleSheet.create({
  panel: { alignSelf: 'flex-start', width: '100%', alignItems: 'center', padding: 24, gap: 8 },
  fullScreen: { height: '100%' },
  message: { textAlign: 'center' },
  foot: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'flex-end' },
});
