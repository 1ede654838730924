/*
 * Shows a sheet with numbered steps for putting the app's widgets on the Home Screen, in an iOS
 * and an Android wording. The texts are localized once, as the module loads, and the component
 * just lays them out. The sheet is visible for as long as it is mounted. Both buttons call the
 * same callback, so the parent has to stop rendering the sheet to take it away.
 */
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { NumberedList } from '@/ui/text/NumberedList';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');
const button = localize('BUTTON');

const heading = localize('TITLE')('How to add widgets to your Home Screen');

/**
 * Array order is reading order, because NumberedList takes the lines as they come. The app's name
 * is filled in here, so the list needs no further arguments.
 */
const steps = isIOS
  ? [
      label('From the Home Screen, touch and hold a widget or an empty area until the apps jiggle.'),
      label('Tap the Add button in the upper-left corner.'),
      label('Select the {{appName}} app, then tap Add Widget.', { appName: longName }),
      label('Tap Done.'),
    ]
  : [
      label('On a Home screen, touch and hold an empty space.'),
      label('Tap Widgets.'),
      label('Find the {{appName}} app.', { appName: longName }),
      label('To check the list of available widgets for the app, tap the app.'),
      label('Touch and hold a widget. You’ll get images of your Home screens.'),
      label('Slide the widget to where you want it. Lift your finger.'),
    ];

export function InstructionsBottomsheet({ closeBottomsheet }: { closeBottomsheet: () => void }) {
  // The inset adds to the padding of 24: with an inset of 34 the content ends 58 above the edge.
  const { bottom } = useSafeAreaInsets();
  const backgroundColor = useTheme().colors.bottomViewColor;
  return (
    <BottomSheet isVisible accessible={false} accessibilityLabel={heading} header={{ title: heading }}>
      <ScrollView
        style={{ backgroundColor }}
        contentContainerStyle={{ padding: 24, paddingTop: 8, paddingBottom: 24 + bottom }}
      >
        <NumberedList lines={steps} style={{ marginBottom: 12 }} />
        <DarkButton title={button('Got It!')} onPress={closeBottomsheet} />
        <DarkButton secondary title={button('Cancel')} onPress={closeBottomsheet} style={{ marginTop: 0 }} />
      </ScrollView>
    </BottomSheet>
  );
}
