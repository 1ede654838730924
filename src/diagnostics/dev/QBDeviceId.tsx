import { useState } from 'react';
import { ActionRow, DevPage, DevTitle, Indicator, Row } from '@/ui/dev/rows';
import { initializeDeviceId } from '../metrics/deviceId';

export function QBDeviceId() {
  const [isInitialized, setInitialized] = useState(false);
  return (
    <DevPage>
      <DevTitle title="QB Device Id" />
      <Row label="Initialized">
        <Indicator isOn={isInitialized} mark={'\u2705'} />
      </Row>
      <ActionRow
        label="Initialize Device ID SDK"
        title="Init"
        onPress={() => initializeDeviceId().then(setInitialized)}
      />
    </DevPage>
  );
}
