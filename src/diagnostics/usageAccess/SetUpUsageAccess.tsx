import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { Alert } from '../alertKit/Alert';
import { AlertActionButton } from '../alertKit/AlertActionButton';
import { DescriptionBoldText, DescriptionText, Section, SectionTitle } from '../alertKit/alertTexts';
import { Directions } from '../alertKit/Directions';
import { UsageAccessPicture } from './usagePictures';

const label = localize('LABEL');
const { whiteLabelName } = whiteLabelConfiguration;

export const SetUpUsageAccess = ({
  onOpenUsageAccessButtonPress,
}: {
  onOpenUsageAccessButtonPress: () => void;
}) => (
  <Alert>
    <Section>
      <UsageAccessPicture />
      <SectionTitle>{localize('TITLE')('Turn on Usage Access to set up app usage alerts')}</SectionTitle>
      <DescriptionText>
        {whiteLabelName}
        {label(' needs Usage Access to see if any apps are using too much data or too much battery power.')}
      </DescriptionText>
      <AlertActionButton testID="open-usage-access-button" onPress={onOpenUsageAccessButtonPress}>
        {localize('BUTTON')('Open Usage Access')}
      </AlertActionButton>
      <DescriptionBoldText>{label('To turn on Usage Access:')}</DescriptionBoldText>
      <Directions
        steps={[
          [label('Open the'), label('Settings'), label('app on your device')],
          [label('Tap'), label('Security')],
          [label('Tap'), label('Usage access')],
          [label('Select the'), whiteLabelName, label('app from the list')],
          [label('Tap'), label('Permit Usage access')],
        ]}
      />
    </Section>
  </Alert>
);
