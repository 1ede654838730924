import { localize } from '@/localization/localize';
import type { Paragraph } from '../alertKit/Paragraphs';

export interface HealthTexts {
  title: string;
  description?: string;
  quickFix: readonly Paragraph[];
  /** Nothing prevents a battery from dying. */
  howTo?: { title: string; paragraphs: readonly Paragraph[] };
}

const title = localize('TITLE');
const label = localize('LABEL');

const replaceBattery = label(
  'If the problem persists, contact the manufacturer or customer service representative to arrange a replacement battery.',
);
const replaceBatteryOrCharger = label(
  'If the problem persists, contact your manufacturer or customer service representative to arrange a replacement battery or charger.',
);

export const unknownState: HealthTexts = {
  title: title('Your battery is experiencing a problem'),
  quickFix: [],
};

const cold: HealthTexts = {
  title: unknownState.title,
  description: label(
    'Your battery is currently running at an unsafe temperature. A cold battery can drain your battery sooner than expected and even damage it in extreme situations.',
  ),
  quickFix: [label('Turn your device off and find a warm place to let it heat up.')],
  howTo: {
    title: title('Troubleshooting a cold battery'),
    paragraphs: [
      [
        label('Avoid exposing your device to extreme cold whenever possible.'),
        label('For example, do not leave it in your car during the winter.'),
      ],
      replaceBattery,
    ],
  },
};

const dead: HealthTexts = {
  title: title('Your battery is reporting a dead state'),
  description: label('A dead battery can no longer hold a charge reliably.'),
  quickFix: [
    label(
      'Connect your device to a charger and allow 15 minutes of charging before attempting to power it back on.',
    ),
    replaceBatteryOrCharger,
  ],
};

const overheat: HealthTexts = {
  title: title('Your battery is reporting overheating'),
  description: label('Your battery is currently running at an unsafe temperature.'),
  quickFix: [
    label('Turn your device off, stop charging, and wait for it to cool down before turning it back on.'),
  ],
  howTo: {
    title: title('How to prevent battery overheating'),
    paragraphs: [
      [
        label('Keep your device out of direct sunlight and away from hot environments.'),
        label('Even the dashboard of your car can become too hot.'),
      ],
      [
        label('Avoid leaving your device near heat sources.'),
        label('Other nearby electronics, like radiators, can generate too much heat.'),
      ],
      [
        label('Avoid running too many activities on your device at the same time.'),
        label('This could include streaming music, navigating, and charging your device while driving.'),
      ],
      replaceBattery,
    ],
  },
};

const overvoltage: HealthTexts = {
  title: title('Your battery is reporting overvoltage'),
  description: label(
    'Your battery is charging with more voltage than recommended. This can decrease your battery life, cause the battery to swell, or cause it to completely fail.',
  ),
  quickFix: [label('Unplug your device or use a different charging method.')],
  howTo: {
    title: title('How to prevent overvoltage'),
    paragraphs: [
      [
        label('Always use a manufacturer-certified battery and charger.'),
        label('Other batteries and chargers may charge at a higher voltage level.'),
      ],
      replaceBatteryOrCharger,
    ],
  },
};

/** By the state that the battery reports. */
export const healthStates = new Map<string | undefined, HealthTexts>(
  Object.entries({ cold, dead, overheat, overvoltage }),
);
