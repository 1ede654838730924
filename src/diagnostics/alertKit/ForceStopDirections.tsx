/*
 * Tells how to stop an app by hand, as numbered steps with a note below them. Each step is a tuple
 * for Directions, which sets the second text in bold and joins the parts with spaces.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DescriptionText, getDescriptionBoldText } from './alertTexts';
import { Directions } from './Directions';
import { sentence } from './sentence';

const label = localize('LABEL');
/**
 * Stands outside the sentence, because sentence would put a space before it.
 */
const fullStop = '.';

/** How Android's settings stop an app. */
export const ForceStopDirections = () => (
  <View style={styles.directions}>
    <Directions
      steps={[
        [label('Open the Settings app on your device')],
        [label('Tap'), label('Apps & notifications')],
        [label('Select the app you want to force stop from the list')],
        [label('Tap'), label('Force stop')],
        [label('Tap'), label('OK')],
      ]}
    />
    <DescriptionText>
      {sentence(
        label('Note: To see more apps, tap'),
        getDescriptionBoldText(label('See all apps')),
        label("If you don't see the list, tap"),
        getDescriptionBoldText(label('App info')),
      )}
      {fullStop}
    </DescriptionText>
  </View>
);

const styles = StyleSheet.create({ directions: { marginHorizontal: 16, marginBottom: 8 } });
