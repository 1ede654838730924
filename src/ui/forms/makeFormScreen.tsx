import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { type FunctionComponent, type ReactElement, useCallback, useMemo, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteName, RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { messageForError } from '@/services/account/authErrors';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { HEIGHT } from '../header/headerOptions';
import { LoadingOverlay } from '../modal/LoadingOverlay';
import { useTheme } from '../theme/ThemeProvider';
import type { FormConfig } from './formConfig';
import { makeForm } from './makeForm';
import { FlexContainer } from './RegistrationFormStyles';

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

type ScreenText<Name extends RouteName> =
  string | ((navigation: AppNavigation, route: FormScreen<Name>['route']) => string);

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
  const { title, prompt, onContinue, secondaryButton, bottomNotice, ...form } = config;
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const [working, setWorking] = useState(false);
  const [secondaryWorking, setSecondaryWorking] = useState(false);
  const [isWaiting, setWaiting] = useState(false);
  const [errorMessage, setErrorMessage] = useState<string>();

  const read = (text: ScreenText<Name>) => (typeof text === 'string' ? text : text(navigation, route));
  const [shownTitle, shownPrompt] = [read(title), read(prompt)];
  // biome-ignore lint/correctness/useExhaustiveDependencies: the description never changes
  const FormContent = useMemo(
    () => makeForm<FormScreen<Name>>({ ...form, secondaryButton, title: shownTitle, prompt: shownPrompt }),
    [shownTitle, shownPrompt],
  );

  useFocusEffect(useCallback(() => setWorking(false), []));

  const start = (begin: (isWorking: true) => void) => {
    begin(true);
    setWaiting(true);
    setErrorMessage(undefined);
  };

  const submit = async (...values: string[]) => {
    start(setWorking);
    try {
      const text = await onContinue({ navigation, route }, ...values);
      // Without a text the screen is being left, and takes no second press.
      if (text) setWorking(false);
      setErrorMessage(text || undefined);
    } catch (error) {
      setWorking(false);
      setErrorMessage(messageForError(error) === 'Invalid line number' ? invalidNumber : connectionFailed);
    }
    setWaiting(false);
  };

  const runSecondary = async (...values: string[]) => {
    start(setSecondaryWorking);
    const text = await secondaryButton
      ?.onPress({ navigation, route }, ...values)
      .catch(() => connectionFailed);
    setErrorMessage(text || undefined);
    setSecondaryWorking(false);
    setWaiting(false);
  };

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
          working={working}
          secondaryWorking={secondaryWorking}
          errorMessage={errorMessage}
          helpers={{ navigation, route }}
        />
        {bottomNotice && <View style={styles.notice}>{bottomNotice}</View>}
      </FlexContainer>
      <LoadingOverlay visible={isWaiting} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: { marginTop: 16, marginBottom: 12 },
});
