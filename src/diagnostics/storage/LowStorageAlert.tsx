import type { ReactNode } from 'react';
import { localize } from '@/localization/localize';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { formatBytes } from '@/ui/text/formatBytes';
import { Alert } from '../alertKit/Alert';
import { AlertActionButton } from '../alertKit/AlertActionButton';
import {
  DescriptionBoldText,
  DescriptionText,
  getBlueBoldDescriptionText,
  getDescriptionBoldText,
  getOrangeBoldDescriptionText,
  Section,
  SectionDivider,
  SectionTitle,
  SubSectionTitle,
} from '../alertKit/alertTexts';
import { Directions } from '../alertKit/Directions';
import { QuickFixSectionTitle } from '../alertKit/QuickFixSectionTitle';
import { sentence } from '../alertKit/sentence';
import { BarGraph } from './BarGraph';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

interface LowStorageAlertProps {
  storageUsed: number;
  storageTotal: number;
  cloudStorageUsed?: number;
  /** 0 when the alert has no figures of the cloud. */
  cloudStorageTotal: number;
  cloudBackupAvailable: boolean;
  onQuickFixPress: () => void;
}

const Usage = ({ used, total }: { used: ReactNode; total: string }) => (
  <DescriptionText>
    {sentence(label("You're using"), used, label('of'), getDescriptionBoldText(total))}
  </DescriptionText>
);

export function LowStorageAlert({
  storageUsed,
  storageTotal,
  cloudStorageUsed,
  cloudStorageTotal,
  cloudBackupAvailable,
  onQuickFixPress,
}: LowStorageAlertProps) {
  const hasCloud = cloudStorageTotal !== 0;
  return (
    <Alert>
      <Section>
        <SectionTitle>{title('Storage is almost full')}</SectionTitle>
        <SubSectionTitle>{title('Internal storage')}</SubSectionTitle>
        <Usage
          used={getOrangeBoldDescriptionText(formatBytes(storageUsed, 1))}
          total={formatBytes(storageTotal, 0)}
        />
        <BarGraph value={storageUsed} total={storageTotal} color="#FFAA44" />
      </Section>
      {hasCloud && cloudStorageUsed !== undefined && (
        <Section>
          <SubSectionTitle>{title('Cloud backup')}</SubSectionTitle>
          <Usage
            used={getBlueBoldDescriptionText(formatBytes(cloudStorageUsed, 0))}
            total={formatBytes(cloudStorageTotal)}
          />
          <BarGraph value={cloudStorageUsed} total={cloudStorageTotal} color="#0066CC" />
        </Section>
      )}
      <SectionDivider />
      <Section>
        <QuickFixSectionTitle />
        <DescriptionText>
          {cloudBackupAvailable
            ? label(
                "Keep your files safe by using Secure Backup. Then remove any files you do not need on your device through your device's storage settings.",
              )
            : label(
                "Keep your files safe by using Cloud Backup. Then remove any files you do not need on your device through your device's storage settings.",
              )}
        </DescriptionText>
        {(hasCloud || isAndroid) && (
          <AlertActionButton testID="action-button" onPress={onQuickFixPress}>
            {hasCloud ? button('Open Cloud Storage') : button('Open Storage Settings')}
          </AlertActionButton>
        )}
        {isIOS && <OpenStorageSettingsDirections />}
      </Section>
    </Alert>
  );
}

/** No app can open these settings of an iPhone. */
const OpenStorageSettingsDirections = () => (
  <>
    <DescriptionBoldText>{label('To remove files:')}</DescriptionBoldText>
    <Directions
      steps={[
        [label('Open the'), label('Settings')],
        [label('Tap'), label('General')],
        [label('Tap'), label('iPhone Storage')],
        [label('Select the files you no longer need and tap Delete.')],
      ]}
    />
  </>
);
