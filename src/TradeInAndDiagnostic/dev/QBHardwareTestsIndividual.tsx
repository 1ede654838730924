/*
 * A developer page for running a free choice of hardware tests. It first offers just a button to
 * initialize the SDK; once that answers true, the checkboxes and the start button appear. The
 * ticked tests go to the SDK in one run, and the raw answer is shown as selectable JSON.
 */
import { useState } from 'react';
import { QB_HARDWARE_TESTS_API } from '@/config/environment';
import { isAndroid } from '@/platform/operatingSystem';
import { DevButton, DevPage, DevTitle, Row } from '@/ui/dev/rows';
import { Checkbox } from '@/ui/selection/Checkbox';
import { Callout } from '@/ui/text/typography';
import { HardwareTest, initialize, runTests } from '../hardwareTests';
import { defaultTestTheme } from '../runner/testThemes';

/**
 * The order here is that of the checkboxes and has no bearing on the run. On platforms other than
 * Android the last spread adds nothing.
 */
const offered = [
  HardwareTest.REAR_CAMERA,
  HardwareTest.BACK_CASE,
  HardwareTest.BATTERY_CHARGE,
  HardwareTest.BATTERY_INFO,
  HardwareTest.BLUETOOTH,
  HardwareTest.FRONT_CAMERA,
  HardwareTest.EARPIECE_AUDIO,
  HardwareTest.HEADPHONE,
  HardwareTest.MICROPHONE,
  HardwareTest.MOTION_SENSOR,
  HardwareTest.SCREEN_CRACK,
  HardwareTest.SCREEN_PIXELS,
  HardwareTest.SPEAKER,
  HardwareTest.TOUCH_SCREEN,
  HardwareTest.VOLUME_BUTTON,
  HardwareTest.WIFI,
  ...(isAndroid ? [HardwareTest.WIRELESS_CHARGING] : []),
];

/** Runs the ticked tests in the order in which they were ticked. */
export function QBHardwareTestsIndividual() {
  const [isInitialized, setInitialized] = useState(false);
  // An array, not a set, because the order of ticking is the order of the run.
  const [selection, setSelection] = useState<HardwareTest[]>([]);
  const [results, setResults] = useState('');

  // Works from the latest selection, so quick ticks don't overwrite each other. Unticking Wi-Fi
  // and ticking it again moves it to the end: Wi-Fi, speaker becomes speaker, Wi-Fi.
  const tick = (test: HardwareTest, isTicked: boolean) =>
    setSelection((ticked) => (isTicked ? [...ticked, test] : ticked.filter((other) => other !== test)));
  // The old text stays until the run has finished, and is then replaced as a whole.
  const start = async () =>
    setResults(JSON.stringify(await runTests({ hardwareTests: selection }, defaultTestTheme)));

  // A row's label is the enum's value as text, while the checkbox is announced by what
  // HardwareTest holds under that value.
  return (
    <DevPage>
      <DevTitle title="QB Hardware Individual Tests" />
      {isInitialized ? (
        <>
          {offered.map((test) => (
            <Row key={test} label={String(test)}>
              <Checkbox
                accessibilityLabel={HardwareTest[test]}
                isSelected={selection.includes(test)}
                onValueChange={(isTicked) => tick(test, isTicked)}
              />
            </Row>
          ))}
          <DevTitle title="Test results" />
          <Callout selectable>{results}</Callout>
          <DevButton title="Start Test" onPress={start} />
        </>
      ) : (
        <DevButton
          title="Initialize SDK"
          onPress={() => initialize(QB_HARDWARE_TESTS_API).then(setInitialized)}
        />
      )}
    </DevPage>
  );
}
