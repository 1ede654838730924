import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DescriptionBoldText, DescriptionText } from './alertTexts';
import { OrderedList } from './OrderedList';
import { sentence } from './sentence';

const label = localize('LABEL');
const fullStop = '.';

const Step = ({ children }: PropsWithChildren) => (
  <DescriptionText style={styles.step}>{children}</DescriptionText>
);

const Tap = ({ children }: PropsWithChildren) => (
  <Step>{sentence(label('Tap'), <DescriptionBoldText>{children}</DescriptionBoldText>)}</Step>
);

/** How Android's settings stop an app. */
export const ForceStopDirections = () => (
  <View style={styles.directions}>
    <OrderedList
      elements={[
        <Step key="open">{label('Open the Settings app on your device')}</Step>,
        <Tap key="apps">{label('Apps & notifications')}</Tap>,
        <Step key="app">{label('Select the app you want to force stop from the list')}</Step>,
        <Tap key="stop">{label('Force stop')}</Tap>,
        <Tap key="ok">{label('OK')}</Tap>,
      ]}
    />
    <DescriptionText>
      {sentence(
        label('Note: To see more apps, tap'),
        <DescriptionBoldText>{label('See all apps')}</DescriptionBoldText>,
        label("If you don't see the list, tap"),
        <DescriptionBoldText>{label('App info')}</DescriptionBoldText>,
      )}
      {fullStop}
    </DescriptionText>
  </View>
);

const styles = StyleSheet.create({
  directions: { marginHorizontal: 16, marginBottom: 8 },
  step: { marginBottom: 8 },
});
