/*
 * Asks the user to type a word before the account is deleted, in the system's prompt on iOS and in
 * a dialog of the app elsewhere. Both variants take the same props and hand the typed text to
 * `onDelete` unchecked. Comparing it is the caller's task, and a rising `request` number is how
 * the caller asks again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { TextInput } from 'react-native';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { systemAlert } from '@/platform/systemAlert';
import { ignore } from '@/services/helpers/ignore';
import { Dialog } from '@/ui/modal/Dialog';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

/**
 * Exported so that the caller compares the input with the very word the message shows, in the
 * user's language.
 */
export const confirmationWord = localize('LABEL')('DELETE');

const title = localize('TITLE')('Delete App Account?');
const message = localize('TITLE')('To delete your account, type {{localizedDelete}} below', {
  localizedDelete: confirmationWord,
});
const cancel = localize('BUTTON')('Cancel');
const confirm = localize('BUTTON')('Delete');

export interface DeletionPromptProps {
  /** Each new number asks anew, with an empty field; 0 asks nothing. */
  request: number;
  onCancel: () => void;
  onDelete: (typed?: string) => void;
}

function SystemPrompt({ request, onCancel, onDelete }: DeletionPromptProps) {
  // As an effect event it sees the latest callbacks without being a dependency, so a render with
  // new callbacks doesn't open a second prompt.
  const ask = useEffectEvent(() =>
    systemAlert.prompt(
      title,
      message,
      [
        { text: cancel, style: 'cancel', onPress: onCancel },
        { text: confirm, style: 'destructive', onPress: onDelete },
      ],
      'plain-text',
    ),
  );
  // Runs when the number changes: going from 1 to 2 after a wrong word opens the prompt again, and
  // going back to 0 opens nothing.
  useEffect(() => {
    if (request > 0) ask();
  }, [request]);
  return null;
}

function DrawnPrompt({ request, onCancel, onDelete }: DeletionPromptProps) {
  const [typed, setTyped] = useState('');
  const button = (text: string, answer: (typed: string) => void) => ({
    text,
    // Clearing the field doesn't alter `typed` in this render, so the answer still gets the full
    // text. The component stays mounted between requests, and the next one would otherwise start
    // with the old word.
    onPress() {
      setTyped('');
      answer(typed);
    },
  });
  // Dismissing is ignored, so the question ends only through one of the two buttons. After a wrong
  // word `request` stays above 0, and the dialog simply remains with an empty field.
  return (
    <Dialog
      visible={request > 0}
      title={title}
      onDismiss={ignore}
      actions={[button(cancel, onCancel), button(confirm, onDelete)]}
    >
      <Body>{message}</Body>
      <Field
        accessibilityLabel={message}
        value={typed}
        onChangeText={setTyped}
        autoCorrect={false}
        autoFocus
      />
    </Dialog>
  );
}

/** Android has no prompt of its own. */
export const DeletionPrompt = (props: DeletionPromptProps) =>
  isIOS ? <SystemPrompt {...props} /> : <DrawnPrompt {...props} />;

const Field = styled(TextInput, {
  marginTop: 12,
  padding: 8,
  fontSize: 17,
  borderBottomWidth: 2,
  borderColor: theme.colors.primary,
  color: theme.colors.defaultTextColor,
});
