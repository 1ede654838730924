import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { isIOSSDKServerEnabled } from '@/config/buildSwitches';
import { MetricsSdkDebug } from '@/platform/metricsDebug';
import { QuenbySdk } from '@/platform/metricsSdk';
import { useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ActionRow, DevNote, DevPage, DevTitle, Indicator, Row } from '@/ui/dev/rows';
import { updateDeviceMetricsAndEvents } from '../metrics/metricsPayload';
import { scheduleUpdateMetricsDaily } from '../metrics/updateMetrics';
import { masked } from './masked';
import { useSdkState } from './useSdkState';

export const SdkStatus = () => (
  <DevPage>
    <Status />
    <Configuration />
    <Actions />
  </DevPage>
);

function Status() {
  const sdk = useSdkState();
  const deviceId = useAppSelector(({ registration }) =>
    registration.registered ? Number(registration.appInstall.sdkInfo?.deviceId ?? 0) : 0,
  );
  return (
    <>
      <DevTitle title="SDK Status" />
      <Row label="Device Id-Client Id:">{[deviceId, sdk.clientId].join('-')}</Row>
      <Row label="Is SDK initialized?">
        <Indicator isOn={sdk.isInitialized} />
      </Row>
      <Row label="Is Metric Collections enabled?">
        <Indicator isOn={sdk.isCollecting} />
      </Row>
      <Row label="Active Alerts:">
        <DevNote>{sdk.alerts.length}</DevNote>
      </Row>
      {sdk.alerts.length > 0 ? (
        <>
          <DevNote>{sdk.alerts.map(({ title }) => title).join('\n')}</DevNote>
          <ActionRow label="Clear all alerts?" title="CLEAR" onPress={sdk.clearAlerts} />
        </>
      ) : (
        <ActionRow label="Force Refresh Alerts from SDK" title="Refresh" onPress={sdk.refreshAlerts} />
      )}
    </>
  );
}

function Configuration() {
  const { diagnosticsFeature: feature } = useFeatures();
  const { cache } = useApolloClient();
  return (
    <>
      <DevTitle title="App Configuration" />
      <DevTitle title={`Diagnostic Configured Feature (${cache.constructor.name})`} />
      <Row label="Configured Alerts:" />
      <DevNote>{feature ? feature.alerts.join('\n') : 'Diagnostics feature not enabled!'}</DevNote>
      <Row label="QB SDK App Key:" />
      {feature && <DevNote>{masked(feature.qbSdkAppKey, 4)}</DevNote>}
    </>
  );
}

const forceInit = () =>
  QuenbySdk.initializeAfterRegistration({
    testMode: true,
    enableMetricCollections: true,
    enableMonitoring: true,
    userProperties: { device_id: '1234', tenant_code: 'quenby' },
    privateUserProperties: { line_number: '2025550100' },
  });

const forceUpdate = (): Promise<boolean> =>
  isIOSSDKServerEnabled
    ? QuenbySdk.collectAndUploadMetrics().then(() => true)
    : updateDeviceMetricsAndEvents();

const sdkJobs = {
  'Create snapshots': () => MetricsSdkDebug.runHeartbeat(),
  'Force SDK Upload': () => QuenbySdk.forceMetricUpload(),
  'Create & Upload Snapshot': () => QuenbySdk.collectAndUploadMetrics(),
  'Run daily job': () => MetricsSdkDebug.runDailyHeartbeat(),
};

function Actions() {
  const { navigate } = useAppNavigation();
  const [status, setStatus] = useState('None');
  const update = async () => setStatus((await forceUpdate()) ? 'OK' : 'FAILED');
  return (
    <>
      <DevTitle title="SDK Actions" />
      <ActionRow label={`Force Device Update (${status})`} title="Update" onPress={update} />
      <ActionRow
        label={`Schedule Device Update(${status})`}
        title="Schedule"
        onPress={scheduleUpdateMetricsDaily}
      />
      <ActionRow label="Force init SDK?" title="INIT" onPress={forceInit} />
      <ActionRow
        label="Configure Enabled Alerts"
        title="Configure"
        onPress={() => navigate('SDK_Alert_Config_HIDE')}
      />
      <ActionRow
        label="Force Trigger Alerts"
        title="Go to Screen"
        onPress={() => navigate('SDK_Alert_Trigger')}
      />
      {Object.entries(sdkJobs).map(([title, run]) => (
        <ActionRow key={title} label={title} title={title} onPress={run} />
      ))}
    </>
  );
}
