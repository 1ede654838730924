import { ScrollView, StyleSheet } from 'react-native';
import { isIOSSDKServerEnabled } from '@/config/buildSwitches';
import { FileSystem } from '@/platform/files';
import { useFeatures } from '@/services/features/features';
import { useAnswer } from '@/services/helpers/useAnswer';
import { ActionRow, DevPage, DevTitle, Indicator, Row } from '@/ui/dev/rows';
import { Caption1 } from '@/ui/text/typography';
import { handleDeviceCommandMessage } from '../commands/deviceCommands';
import { useDeviceDiagnosticsEventsTracker } from '../deviceDiagnosticsEvents';
import { AlertNotifiedEvent } from '../diagnosticsEventRecords';
import { getSdkInfo } from '../metrics/registrationResponse';
import { NotificationGroup } from '../notices/notificationGroup';
import { S3CredentialApi } from '../sdkServer/S3CredentialApi';
import { SDKServerPersistence } from '../sdkServer/SDKServerPersistence';
import * as byDeviceId from '../snapshots/deviceIdUpload';
import { buildS3CredentialFromJSONResponse } from '../snapshots/s3Credential';
import * as bySdkServer from '../snapshots/sdkServerUpload';
import {
  createDeviceMetricsAndEventsSnapshot,
  readSnapshots,
  snapshotFolder,
} from '../snapshots/snapshotFile';
import { masked } from './masked';

const uploadSnapshots = isIOSSDKServerEnabled
  ? bySdkServer.fetchCredentialsAndUploadSnapshotsToS3
  : byDeviceId.fetchCredentialsAndUploadSnapshotsToS3;

const getDeviceId = async () => (await getSdkInfo())?.deviceId;

async function requestCredential() {
  const apiKey = isIOSSDKServerEnabled && (await SDKServerPersistence.getApiKey());
  if (apiKey) return new S3CredentialApi().getS3Credentials(apiKey);
  const sdkInfo = await getSdkInfo();
  return sdkInfo && byDeviceId.fetchS3CredentialResponseForMetricUploads(sdkInfo.deviceId, sdkInfo.apiKey);
}

async function getCredentialText(): Promise<string | undefined> {
  const response = await requestCredential();
  if (!response) return undefined;
  const credential = await buildS3CredentialFromJSONResponse('snapshot', response);
  const hidden = masked('secret');
  return JSON.stringify({ ...credential, secretKey: hidden, sessionToken: hidden });
}

const forceDeviceCheckin = () =>
  handleDeviceCommandMessage({
    group: NotificationGroup.commands,
    type: 'CheckinCommand',
    command: { id: 1, message_id: '1', type: 'CheckinCommand' },
  });

const LongText = ({ text = 'none' }: { text?: string }) => (
  <ScrollView nestedScrollEnabled tabIndex={0} style={styles.longText}>
    <Caption1 selectable>{text}</Caption1>
  </ScrollView>
);

export function IOSDiagnosticMetricsAndEvents() {
  const { diagnosticsFeature } = useFeatures();
  const journal = useDeviceDiagnosticsEventsTracker();
  const [deviceId] = useAnswer(getDeviceId, undefined);
  const [credential] = useAnswer(getCredentialText, undefined);
  const [snapshots, setSnapshots] = useAnswer(readSnapshots, undefined);
  const readAgain = () => readSnapshots().then(setSnapshots);

  const takeSnapshot = (withEvents: boolean) =>
    createDeviceMetricsAndEventsSnapshot(withEvents, deviceId).then(readAgain);
  const fakeEvent = () =>
    Promise.all([
      journal.collectDeviceEvent(AlertNotifiedEvent({ alert_type: 'storage', consumed: 99 })),
      readAgain(),
    ]);

  return (
    <DevPage>
      <DevTitle title="Status" />
      <Row label="Diagnostics Feature:">
        <Indicator isOn={Boolean(diagnosticsFeature)} />
      </Row>
      <Row label="Device Id:">{deviceId}</Row>
      <DevTitle title="S3 Credential:" />
      <LongText text={credential} />
      <DevTitle title="Snapshot File:" />
      <LongText text={snapshots} />
      <DevTitle title="Snapshot Actions" />
      <ActionRow
        label="Take a snapshot (without events)"
        title="Snapshot"
        onPress={() => takeSnapshot(false)}
      />
      <ActionRow label="Take a snapshot (with events)" title="Snapshot" onPress={() => takeSnapshot(true)} />
      <ActionRow label="Clear Snapshots" title="Clear" onPress={() => FileSystem.delete(snapshotFolder())} />
      <DevTitle title="Event Actions" />
      <ActionRow label="Create Fake Event:" title="Fake" onPress={fakeEvent} />
      <ActionRow label="Clear Events" title="Clear" onPress={journal.removeCollectedDeviceEvents} />
      <DevTitle title="S3 Actions" />
      <ActionRow
        label="Upload snapshots to S3"
        title="Upload"
        onPress={() => uploadSnapshots().then(readAgain)}
      />
      <DevTitle title="SC1 Actions" />
      <ActionRow
        label="Force Device Checkin:"
        title="Update"
        onPress={() => forceDeviceCheckin().then(readAgain)}
      />
    </DevPage>
  );
}

const styles = StyleSheet.create({ longText: { maxHeight: 140, flexGrow: 0 } });
