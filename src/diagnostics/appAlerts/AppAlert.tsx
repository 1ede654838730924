import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { QBButton } from '@/ui/buttons/QBButton';
import { Alert } from '../alertKit/Alert';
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

export interface AppAlertTexts {
  title: string;
  /** What the app has used. */
  use: ReactNode;
  advice: string;
}

interface AppAlertProps extends AppAlertTexts {
  appIconUri?: string;
  onOpenSettingsPress: () => void;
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
      <QBButton
        title={localize('BUTTON')('Open Settings')}
        icon="launch"
        testID="action-button"
        style={styles.button}
        onPress={onOpenSettingsPress}
      />
      <ForceStopDirections />
    </Section>
  </Alert>
);

const styles = StyleSheet.create({ button: { marginTop: 8, marginBottom: 16 } });
