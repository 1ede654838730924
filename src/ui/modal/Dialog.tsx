import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../buttons/TextButton';
import { Title3 } from '../text/typography';
import { ModalOverlay } from './ModalOverlay';

interface DialogProps {
  visible: boolean;
  title: string;
  actions: readonly { text: string; onPress: () => void }[];
  /** Called by a tap outside and by the back button. */
  onDismiss: () => void;
}

/** A question in a box, with text buttons below it. It is empty while hidden, so that no field keeps the keyboard. */
export function Dialog({ visible, title, actions, onDismiss, children }: PropsWithChildren<DialogProps>) {
  const [isShown, setShown] = useState(false);
  return (
    <ModalOverlay
      visible={visible}
      onDismiss={onDismiss}
      onFadeState={setShown}
      role="alertdialog"
      accessibilityLabel={title}
      style={styles.box}
    >
      {(visible || isShown) && (
        <>
          <Title3 accessibilityRole="header">{title}</Title3>
          <View style={styles.body}>{children}</View>
          <View style={styles.buttons}>
            {actions.map((action) => (
              <TextButton key={action.text} {...action} />
            ))}
          </View>
        </>
      )}
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  box: { width: '85%', padding: 24, paddingBottom: 12 },
  body: { marginTop: 12, marginBottom: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 16 },
});
