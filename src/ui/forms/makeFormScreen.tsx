/*
 * Makes a full screen from a description: the form, its error text, an overlay while an action
 * runs, and room for the keyboard. A press passes the field values to the configured action,
 * preceded by the navigation and the route. If the action answers with a text, it appears under
 * the fields and the form can be sent again. If it answers with nothing, the form stays locked
 * until the screen next gets the focus.
 */
import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { type FunctionComponent, type ReactElement, useCallback, useMemo, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteName, RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { messageForError } from '@/services/account/authErrors';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { HEIGHT } from '../header/headerOptions';
import { LoadingOverlay } from '../modal/LoadingOverlay';
import { useTheme } from '../theme/ThemeProvider';
import type { FormConfig } from './formConfig';
import { makeForm } from './makeForm';
import { FlexContainer } from './RegistrationFormStyles';
import { useSubmission } from './useSubmission';

/**
 * Serves both as the first argument of the actions and as the `helpers` of the form inside.
 */
export interface FormScreen<Name extends RouteName> {
  navigation: AppNavigation;
  route: RouteProp<RouteParams, Name>;
}

/** Answers with a text to show under the fields, or with nothing once it has led the user on. */
type Action<Name extends RouteName> = (
  screen: FormScreen<Name>,
  ...values: string[]
  // biome-ignore lint/suspicious/noConfusingVoidType: an action that has nothing to say needs no return
) => Promise<string | undefined | void>;

/**
 * The function form is for texts that depend on the route; it is called during each render, so it
 * should be quick and free of side effects.
 */
type ScreenText<Name extends RouteName> =
  string | ((navigation: AppNavigation, route: FormScreen<Name>['route']) => string);

/**
 * The omitted parts return with wider types: texts may be functions, and the second button's
 * action may answer with a text.
 */
interface FormScreenConfig<Name extends RouteName>
  extends Omit<FormConfig<FormScreen<Name>>, 'title' | 'prompt' | 'secondaryButton'> {
  title: ScreenText<Name>;
  prompt: ScreenText<Name>;
  onContinue: Action<Name>;
  secondaryButton?: { title: string; onPress: Action<Name> };
  /** Stands under the buttons. */
  bottomNotice?: ReactElement;
}

const invalidNumber = localize('LABEL')('Please enter the phone number in a valid format.');
const connectionFailed = localize('TITLE')('An error occurred, please check your connection and try again');

/** Makes a whole screen of a form and of what its buttons do. The header's title stands with the route. */
export function makeFormScreen<Name extends RouteName>(
  config: FormScreenConfig<Name>,
): FunctionComponent<Pick<FormScreen<Name>, 'route'>> {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while modules load
  const Screen = ({ route }: Pick<FormScreen<Name>, 'route'>) => (
    <ConfiguredScreen config={config} route={route} />
  );
  return Screen;
}

function ConfiguredScreen<Name extends RouteName>({
  config,
  route,
}: Pick<FormScreen<Name>, 'route'> & { config: FormScreenConfig<Name> }) {
  // What remains in `form` goes on to `makeForm` unchanged.
  const { title, prompt, onContinue, secondaryButton, bottomNotice, ...form } = config;
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  // Bridges the time after the action has finished and before the user is back on this screen,
  // when `isSubmitting` is already false.
  const [isLeaving, setLeaving] = useState(false);

  const read = (text: ScreenText<Name>) => (typeof text === 'string' ? text : text(navigation, route));
  // Worked out to plain strings, so that the memo below compares them by content. A new
  // `FormContent` is a new component type and starts with empty fields; a title or prompt that
  // changes while the user types would cost them their input.
  const [shownTitle, shownPrompt] = [read(title), read(prompt)];
  // biome-ignore lint/correctness/useExhaustiveDependencies: the description never changes
  const FormContent = useMemo(
    () => makeForm<FormScreen<Name>>({ ...form, secondaryButton, title: shownTitle, prompt: shownPrompt }),
    [shownTitle, shownPrompt],
  );

  // The callback has to stay the same between renders. A new one would run again at once on a
  // focused screen and undo the lock that `submit` has just set.
  useFocusEffect(useCallback(() => setLeaving(false), []));

  // A rejected action never reaches `setLeaving`, so the form stays open for another try. One
  // known message gets the phone number text, and any other failure is put down to the connection.
  const [submit, isSubmitting, errorMessage, setErrorMessage] = useSubmission(
    async (...values: string[]) => {
      // An empty text counts as none, so '' locks the form just as undefined does.
      const text = (await onContinue({ navigation, route }, ...values)) || undefined;
      // Without a text the screen is being left, and takes no second press.
      setLeaving(!text);
      return text;
    },
    (error) => (messageForError(error) === 'Invalid line number' ? invalidNumber : connectionFailed),
  );

  // Shares the error text with `submit` but doesn't lock the form afterwards. Its failures all get
  // the connection text.
  const [runSecondary, isSecondaryRunning] = useBusyAction(
    async (...values: string[]) => {
      // Clears the old text before waiting, so that it doesn't stand there while the action runs.
      setErrorMessage(undefined);
      setErrorMessage((await secondaryButton?.onPress({ navigation, route }, ...values)) || undefined);
    },
    () => setErrorMessage(connectionFailed),
  );

  // The offset is the header's height plus the top inset, less 20 on iOS. With an inset of 47 that
  // is 44 + 47 - 20 = 71 there; elsewhere an inset of 24 gives 56 + 24 = 80.
  return (
    <KeyboardAvoidingView
      behavior="height"
      keyboardVerticalOffset={HEIGHT + top - (isIOS ? 20 : 0)}
      style={[styles.screen, { backgroundColor: colors.backgroundColor }]}
    >
      <FlexContainer>
        <FormContent
          onContinue={submit}
          onSecondary={runSecondary}
          working={isSubmitting || isLeaving}
          secondaryWorking={isSecondaryRunning}
          errorMessage={errorMessage}
          helpers={{ navigation, route }}
        />
        {bottomNotice && <View style={styles.notice}>{bottomNotice}</View>}
      </FlexContainer>
      <LoadingOverlay visible={isSubmitting || isSecondaryRunning} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: { marginTop: 16, marginBottom: 12 },
});
