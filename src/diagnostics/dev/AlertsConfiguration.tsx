import { useState } from 'react';
import { StyleSheet, Switch, View } from 'react-native';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ignore } from '@/services/helpers/ignore';
import { DevPage, DevTitle } from '@/ui/dev/rows';
import { Callout } from '@/ui/text/typography';

function AlertSwitch({ label, code }: { label: string; code: string }) {
  const [isOn, setOn] = useState(false);
  const change = (next: boolean) => {
    (next ? QuenbySdk.enableAlert(code) : QuenbySdk.disableAlert(code)).catch(ignore);
    setOn(next);
  };
  return (
    <View style={styles.row}>
      <Callout>{label}</Callout>
      <Switch accessibilityLabel={label} value={isOn} onValueChange={change} />
    </View>
  );
}

export const AlertsConfiguration = () => (
  <DevPage>
    <DevTitle title="Note: This screen does not currently reflect the actual enabled status in the SDK." />
    <AlertSwitch label="App Battery Consumption" code={QuenbySdk.AppBatteryConsumptionAlertCode} />
    <AlertSwitch label="App Data Usage" code={QuenbySdk.AppDataUsageAlertCode} />
    <AlertSwitch label="Battery Health" code={QuenbySdk.BatteryHealthAlertCode} />
    <AlertSwitch label="Battery Performance" code={QuenbySdk.BatteryPerformanceAlertCode} />
    <AlertSwitch label="Low Storage" code={QuenbySdk.LowStorageAlertCode} />
  </DevPage>
);

const styles = StyleSheet.create({ row: { alignItems: 'flex-start', gap: 8, marginTop: 16 } });
