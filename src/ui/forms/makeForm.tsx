/*
 * Turns a description of a form into a component that shows its texts, fields and buttons. The
 * position of an input in the description is the name of its field, so the inputs at 0 and 1 are
 * held by the surrounding `Form` as "0" and "1". When a button is pressed, the values are gathered
 * in that same order and handed to its action as separate arguments. Reordering the inputs
 * therefore changes what each argument means to the actions and to the pre-fill.
 */
import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import type { FormFields } from '../inputs/formFieldState';
import type { GenericInputProps } from '../inputs/genericInput';
import { type InputType, inputTable } from '../inputs/inputTable';
import { Body } from '../text/typography';
import { ExtraButton, SubmitButton } from './buttons';
import { Form, FormContext } from './Form';
import type { FormConfig, FormContentProps, FormInputDescriptor } from './formConfig';
import { PreFill } from './PreFill';
import { ErrorText, Title } from './RegistrationFormStyles';
import { type FormFieldProps, wrapInput } from './wrapInput';

/**
 * Wrapped once, while the module loads. Wrapping during a render would give React a new component
 * type each time, and it would remount the field under the user's fingers.
 */
const fieldsByType = Object.fromEntries(
  // An IMEI field without a kind takes any serial number.
  Object.entries(inputTable).map(([type, Input]) => [
    type,
    wrapInput(Input as ComponentType<GenericInputProps>),
  ]),
) as Record<InputType, ComponentType<FormFieldProps>>;

const continueText = localize('BUTTON')('Continue');

/**
 * Builds a form from its description. Each call makes a form of its own: a screen that calls it again starts with
 * empty fields.
 */
export function makeForm<Helpers>(config: FormConfig<Helpers>): ComponentType<FormContentProps<Helpers>> {
  // biome-ignore lint/correctness/noComponentHookFactories: that is what it is for
  const FormContent = (props: FormContentProps<Helpers>) => (
    <Form>
      <Layout {...props} config={config} />
    </Form>
  );
  return FormContent;
}

/**
 * A component of its own because it reads the context that `Form` provides, and so has to be
 * rendered inside it. The continue button stays disabled while any value is ''; the secondary and
 * extra buttons don't ask for filled fields.
 */
function Layout<Helpers>({
  config,
  style,
  onContinue,
  onSecondary,
  working,
  secondaryWorking,
  errorMessage,
  helpers,
}: FormContentProps<Helpers> & { config: FormConfig<Helpers> }) {
  // Extra buttons use their titles as keys, so two in one form must not share a title.
  const { inputs, secondaryButton, extraButtons = [], preFillEffect } = config;
  const { fields } = useContext(FormContext);
  // Gives one string for each input, with '' where the form holds nothing. If there are two inputs
  // and just the second holds "555", the result is ['', '555'], so later values never move up.
  const valuesOf = (held: FormFields) => inputs.map((_, position) => held[position]?.value ?? '');
  // One setting governs the progress sign of both the continue and the secondary button. Without
  // it they are disabled while busy but show no progress.
  const showsProgress = config.showPrimaryButtonLoadingIndicator ?? false;

  return (
    <View style={[styles.form, style]}>
      <View>
        {preFillEffect && (
          <PreFill
            onPreFill={(setField) =>
              preFillEffect(
                helpers,
                ...inputs.map((_, position) => (value: string) => setField(String(position), { value })),
              )
            }
          />
        )}
        {config.topImageSVGElement}
        <Title>{config.title}</Title>
        <Body>{config.prompt}</Body>
        {config.disclaimer}
        <View style={styles.fields}>
          {inputs.map((input, position) => {
            // A bare 'EmailInput' is short for { type: 'EmailInput' }. Other properties go to the
            // field as overrides, but are spread before `name` and `testID` and can't replace
            // these two.
            const { type, ...overrides }: FormInputDescriptor =
              typeof input === 'string' ? { type: input } : input;
            const Field = fieldsByType[type];
            // Has to agree with the lookup in `valuesOf` and with the names given to the
            // pre-fill's setters.
            const name = String(position);
            return <Field key={name} {...overrides} name={name} testID={`form-field-${name}`} />;
          })}
        </View>
        {config.consentText}
        <ErrorText>{errorMessage}</ErrorText>
      </View>
      <View>
        <SubmitButton
          testID="continue-btn"
          title={config.primaryButtonTitle ?? continueText}
          disabled={working || valuesOf(fields).includes('')}
          isLoading={showsProgress && working}
          onPress={(held) => onContinue(...valuesOf(held))}
        />
        {secondaryButton && (
          <ExtraButton
            secondary
            title={secondaryButton.title}
            disabled={secondaryWorking}
            isLoading={showsProgress && secondaryWorking}
            onPress={(held) => onSecondary?.(...valuesOf(held))}
          />
        )}
        {extraButtons.map(({ title, type, onPress }, position) => (
          <ExtraButton
            key={title}
            secondary
            testID={`extra-button-${position}`}
            title={title}
            type={type}
            onPress={(held) => onPress(helpers, ...valuesOf(held))}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Growing to the full height and spreading the space pushes the buttons to the bottom when the
 * content is short.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 1, justifyContent: 'space-between' },
  fields: { marginTop: 24 },
});
