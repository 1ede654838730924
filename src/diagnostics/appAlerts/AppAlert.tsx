/*
 * Draws the body that the alerts about a single app have in common: what the app has used and
 * then, below a divider, how to stop it. It keeps no state. AppAlertScreen supplies the icon and
 * the press handler, and the screen of the particular alert adds the title, the advice and the
 * finished sentence.
 */
import type { ReactNode } from 'react';
import { localize } from '@/localization/localize';
import { Alert } from '../alertKit/Alert';
import { AlertActionButton } from '../alertKit/AlertActionButton';
import { AppIcon } from '../alertKit/AppIcon';
import {
  DescriptionBoldText,
  DescriptionText,
  Section,
  SectionDivider,
  SectionTitle,
} from '../alertKit/alertTexts';
import { ForceStopDirections } from '../alertKit/ForceStopDirections';
import { QuickFixSectionTitle } from '../alertKit/QuickFixSectionTitle';

/** What the screen of an app's alert hands its body. */
export interface AppAlertBodyProps {
  /**
   * Missing when the alert's data has no name.
   */
  appName?: string;
  /**
   * While this is undefined, AppIcon draws its placeholder.
   */
  appIconUri?: string;
  /**
   * Does more than open the settings: AppAlertScreen also tracks the press and brings up the
   * survey.
   */
  onOpenSettingsPress: () => void;
}

/**
 * The name is left out, as the caller has already worked it into use.
 */
interface AppAlertProps extends Omit<AppAlertBodyProps, 'appName'> {
  title: string;
  /** What the app has used. */
  use: ReactNode;
  advice: string;
}

/** One app uses too much; its user can stop it. */
export const AppAlert = ({ title, use, advice, appIconUri, onOpenSettingsPress }: AppAlertProps) => (
  <Alert>
    <Section>
      <SectionTitle>{title}</SectionTitle>
      <AppIcon appIconUri={appIconUri} />
      <DescriptionBoldText>{use}</DescriptionBoldText>
    </Section>
    <SectionDivider />
    <Section>
      <QuickFixSectionTitle />
      <DescriptionText>{advice}</DescriptionText>
      <AlertActionButton icon="launch" testID="action-button" onPress={onOpenSettingsPress}>
        {localize('BUTTON')('Open Settings')}
      </AlertActionButton>
      <ForceStopDirections />
    </Section>
  </Alert>
);
