import { useMemo } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isTakenBack } from '@/services/account/appInstallForSignIn';
import type { ServiceResult } from '@/services/account/registrationResult';
import { useAppInstall } from '@/services/account/useAppInstall';
import type { FormConfig, FormInputDescriptor } from '@/ui/forms/formConfig';
import { makeForm } from '@/ui/forms/makeForm';
import { Container, FlexContainer } from '@/ui/forms/RegistrationFormStyles';
import { useSubmission } from '@/ui/forms/useSubmission';
import { BottomText } from '@/ui/inputs/field/BottomText';
import { validatePhoneNumber } from '@/ui/inputs/phone/phoneNumber';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { InformationCollectionDisclosure } from '../notices/InformationCollectionDisclosure';
import type { AuthFormProps } from './authForm';
import { somethingWentWrong } from './somethingWentWrong';

type AccountFieldName = 'firstName' | 'lastName' | 'email' | 'password' | 'phoneNumber';
export type AccountValues = Partial<Record<AccountFieldName, string>>;
type Inputs = FormConfig<AuthFormProps>['inputs'];

/** What sets one form without one-time codes apart from the others. */
export interface AccountFormKind extends Pick<FormConfig<AuthFormProps>, 'title' | 'prompt' | 'disclaimer'> {
  testID: string;
  disclosureType: 'REGISTER' | 'SIGN_IN';
  primaryButtonTitle: string;
  /** What the fields hold, in their order. */
  fieldNames: readonly AccountFieldName[];
  inputs: (phoneNumber: string | undefined, isInstallRegistered: boolean) => Inputs;
  /** What a field starts with when the route brings nothing for it. */
  startValues?: AccountValues;
  extraButtons: readonly { title: string; onPress: (form: AuthFormProps, values: AccountValues) => void }[];
  submit: (values: Required<AccountValues>) => Promise<ServiceResult>;
}

export function AccountForm({ kind, ...form }: AuthFormProps & { kind: AccountFormKind }) {
  const { phoneNumber, onSuccess } = form;
  const install = useAppInstall();
  const isInstallRegistered = install !== undefined && !isTakenBack(install.id);

  // Sending the form registers the install, and a refusal takes it back: the form with its values outlasts both.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const FormContent = useMemo(() => buildForm(kind, phoneNumber, isInstallRegistered), [kind, phoneNumber]);

  const [submit, working, errorMessage] = useSubmission(async (...texts: string[]) => {
    const result = await kind.submit(byName(kind, texts) as Required<AccountValues>);
    if (!result.success) return result.reason ?? somethingWentWrong();
    await onSuccess();
  });

  return (
    <Container testID={kind.testID}>
      <FlexContainer>
        <FormContent
          onContinue={submit}
          working={working}
          secondaryWorking={working}
          errorMessage={errorMessage}
          helpers={form}
        />
      </FlexContainer>
      <LoadingOverlay visible={working} />
    </Container>
  );
}

const byName = ({ fieldNames }: AccountFormKind, texts: readonly string[]): AccountValues =>
  Object.fromEntries(fieldNames.map((name, position) => [name, texts[position]]));

function buildForm(kind: AccountFormKind, phoneNumber: string | undefined, isInstallRegistered: boolean) {
  const { title, prompt, disclaimer, primaryButtonTitle, disclosureType, fieldNames, startValues } = kind;
  return makeForm<AuthFormProps>({
    title,
    prompt,
    disclaimer,
    primaryButtonTitle,
    inputs: kind.inputs(phoneNumber || undefined, isInstallRegistered),
    consentText: (
      <InformationCollectionDisclosure buttonText={primaryButtonTitle} disclosureType={disclosureType} />
    ),
    extraButtons: kind.extraButtons.map(({ title, onPress }) => ({
      title,
      onPress: (form, ...texts) => onPress(form, byName(kind, texts)),
    })),
    preFillEffect: ({ route }, ...setters) => {
      for (const [position, name] of fieldNames.entries()) {
        const value = route.params?.[name] || startValues?.[name];
        if (value) setters[position]?.(value);
      }
    },
  });
}

/** Stands above the forms that create an account. */
export const registrationPrompt = localize('LABEL')(
  'Please provide your information to set up {{accountIndefiniteArticle}} {{accountName}} account.',
  whiteLabelConfiguration,
);

/** Of an account that exists: the rules for new passwords say nothing about it. */
export const passwordOfAccount: FormInputDescriptor = {
  type: 'PasswordInput',
  label: localize('LABEL')('Password'),
  hintComponent: BottomText,
  validation: () => true,
};

const phoneNumberLabel = localize('LABEL')('Phone Number');

/** A number that the route brings can't be changed; one that can't be right would block the form for ever. */
export const lockedPhoneNumber = (phoneNumber: string | undefined): FormInputDescriptor => ({
  type: 'PhoneNumberInput',
  label: phoneNumberLabel,
  editable: !phoneNumber || !validatePhoneNumber(phoneNumber),
});
