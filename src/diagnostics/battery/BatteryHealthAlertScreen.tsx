import { useEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { Alert } from '../alertKit/Alert';
import { AlertGraphic } from '../alertKit/AlertGraphic';
import { AlertScreen } from '../alertKit/AlertScreen';
import { DescriptionBoldText, Section, SectionDivider, SectionTitle } from '../alertKit/alertTexts';
import { Paragraphs } from '../alertKit/Paragraphs';
import { QuickFixSectionTitle } from '../alertKit/QuickFixSectionTitle';
import { BatteryWarningPicture } from './batteryPictures';
import { healthStates, unknownState } from './healthStates';

/** The battery says that it isn't well. */
export const BatteryHealthAlertScreen = ({ route }: ScreenProps<'BatteryHealthAlertScreen'>) => (
  <AlertScreen>
    <BatteryHealthAlert status={route.params?.health_state} />
  </AlertScreen>
);

type OfStatus = { status?: string };

const textsOf = ({ status }: OfStatus) => healthStates.get(status) ?? unknownState;

const BatteryHealthAlert = ({ status }: OfStatus) => (
  <Alert>
    <Section>
      <BatteryHealthTitle status={status} />
      <AlertGraphic>
        <BatteryWarningPicture />
      </AlertGraphic>
      <BatteryHealthDescription status={status} />
    </Section>
    <SectionDivider />
    <Section>
      <QuickFixSectionTitle />
      <QuickFixDescriptionText status={status} />
    </Section>
    {status !== 'dead' && (
      <>
        <SectionDivider />
        <Section>
          <HowToBatteryHealthTitle status={status} />
          <HowToBatteryHealthText status={status} />
        </Section>
      </>
    )}
  </Alert>
);

function BatteryHealthTitle({ status }: OfStatus) {
  useEffect(() => {
    if (!healthStates.has(status))
      console.error(`Unknown battery health title state passed in: ${status ?? null}`);
  }, [status]);
  return <SectionTitle>{textsOf({ status }).title}</SectionTitle>;
}

function BatteryHealthDescription(battery: OfStatus) {
  const { description } = textsOf(battery);
  return description && <DescriptionBoldText>{description}</DescriptionBoldText>;
}

const QuickFixDescriptionText = (battery: OfStatus) => <Paragraphs paragraphs={textsOf(battery).quickFix} />;

function HowToBatteryHealthTitle(battery: OfStatus) {
  const { howTo } = textsOf(battery);
  return howTo && <SectionTitle>{howTo.title}</SectionTitle>;
}

const HowToBatteryHealthText = (battery: OfStatus) => (
  <Paragraphs paragraphs={textsOf(battery).howTo?.paragraphs ?? []} />
);
