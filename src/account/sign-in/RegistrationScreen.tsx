/*
 * Collects the data for a new account, sends them through the store and goes on to the page for
 * the code. `useRegistrationForm` holds the values and the rules, the store holds loading, failure
 * and session id, and `sent` remembers what was submitted, which ties an answer to this form. A
 * refusal is shown at the e-mail or the password if it concerns one of them, otherwise as a notice
 * at the end. The same refs and names let the page scroll to whatever needs attention.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { PasswordField } from '@/_shared/design-system/components/input/PasswordField';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { CredentialForm } from '@/platform/credential-form/CredentialForm';
import { AccountPage } from '../components/AccountPage';
import { CountryField } from '../components/CountryField';
import { NeedsProfile } from '../components/NeedsProfile';
import { Notice } from '../components/Notice';
import { PasswordRules } from '../components/PasswordRules';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { passwordFields, personFields, type TypedField } from '../model/registrationFields';
import { Field } from '../model/registrationRules';
import { formProblem } from '../model/formProblem';
import { authSlice } from '../state/authSlice';
import { useDropdownCountries } from './useDropdownCountries';
import { useFieldOrder } from './useFieldOrder';
import { useRegistrationForm } from './useRegistrationForm';
import { NOTICE, useScrollToField } from './useScrollToField';

/**
 * Listed in the order of the page. Each name is the key of a value in the form, and for the first
 * two also the key of the policy whose address is linked.
 */
const consents = [
  { name: Field.TERMS_AND_CONDITIONS, labelKey: 'CIAM.REGISTRATION.TERMS', testID: 'TERMS_CHECKBOX' },
  { name: Field.EULA, labelKey: 'CIAM.REGISTRATION.EULA', testID: 'EULA_CHECKBOX' },
  { name: Field.MARKETING, labelKey: 'CIAM.REGISTRATION.MARKETING', testID: AccessibilityIDs.Marketing },
  {
    name: Field.PRIVACY_THIRD_PARTIES,
    labelKey: 'CIAM.REGISTRATION.PRIVACY_THIRD_PARTIES',
    testID: AccessibilityIDs.PrivacyThirdParties,
  },
] as const;

/**
 * The order in which the Return key walks through the fields. The country is missing because it
 * isn't typed, although it stands between the two groups on the page.
 */
const fieldNames = [...personFields, ...passwordFields].map(({ name }) => name);

const { actions, selectors } = authSlice;

/**
 * A component of its own, so that its hooks run only once `NeedsProfile` renders its children.
 */
function RegistrationForm() {
  const dispatch = useAppDispatch();
  const policies = useAppSelector(selectors.getApplicationProfile)?.policies;
  const isLoading = useAppSelector(selectors.authLoading);
  const sessionId = useAppSelector(selectors.getSessionId);
  const failure = useAppSelector(selectors.hasUserRegistrationError);
  const { dropdownCountries, setDropdownCountries, countryCode } = useDropdownCountries();
  const { values, setValue, leaveField, shownProblem, isValid, firstProblem, submit } =
    useRegistrationForm(countryCode);
  /** The submitted data and the session id at that time: a new session means that the account was created. */
  const [sent, setSent] = useState<{ sessionId?: string; email: string; password: string }>();

  // Without `sent`, a failure that an earlier visit left in the store would greet the person on an
  // untouched form.
  const refusal = sent && !isLoading && failure != null ? formProblem(failure, 'DATA_REFUSED') : undefined;
  // Only these two fields can carry a refusal. Any other field that `formProblem` names has no
  // place to show it here, so the notice takes over.
  const refusedField = refusal?.field === 'email' || refusal?.field === 'password' ? refusal.field : undefined;
  // A refusal arrives after the button was pressed at the end of a long page, so the field or the
  // notice is handed over as the place to scroll to.
  const { scrollRef, fieldRef, scrollToField } = useScrollToField(refusal && (refusedField ?? NOTICE));

  // A problem found by the form's own rules comes before the refusal of the service.
  const problemOf = (name: Parameters<typeof shownProblem>[0]) => {
    const isRefused = name === refusedField && sent?.[refusedField] === values[refusedField];
    const textKey = shownProblem(name) ?? (isRefused ? refusal?.textKey : undefined);
    return textKey && translate(textKey);
  };

  // Serves the button and the Return key, so it has to cope with an invalid form and with a
  // request that is still running.
  const handleFormSubmit = () => {
    // Comes before the checks, so the form learns of the attempt even when nothing is sent.
    submit();
    if (firstProblem) scrollToField(firstProblem);
    if (!isValid || isLoading) return;
    // Keeps the e-mail as it was typed, while the request gets it trimmed. `problemOf` compares it
    // with the typed value, and a trimmed copy would never match an input with a space at its end.
    setSent({ sessionId, email: values.email, password: values.password });
    dispatch(
      actions.userRegistration({
        ...values,
        email: values.email.trim(),
        name: values.name.trim(),
        surname: values.surname.trim(),
        countryCode,
        termsAndCondition: policies?.termsAndCondition?.privacy_version,
      }),
    );
  };

  // The session id is the sign of success. If it was `a` when the form was sent and is `b` after
  // loading, the account was accepted; if it is still `a`, it was not. This also ends the question
  // about leaving, which the filled fields would otherwise keep alive.
  const isAccepted = sent !== undefined && !isLoading && sessionId !== sent.sessionId;
  useWhen(isAccepted, () => NavigationService.navigate(AuthScreen.OTP, { isSignUp: true }));

  const inOrder = useFieldOrder(fieldNames, handleFormSubmit);
  // Builds a field from its description. `isPassword` is taken out because it only chooses the
  // component, while the remaining properties are passed on to the input as they are.
  const typedField = ({ name, labelKey, isPassword, ...field }: TypedField) => {
    const Input = isPassword ? PasswordField : TextField;
    return (
      <View key={name} ref={fieldRef(name)}>
        <Input
          {...field}
          label={translate(labelKey)}
          value={values[name]}
          onChange={(text) => setValue(name, text)}
          onBlurAction={() => leaveField(name)}
          errorMessage={problemOf(name)}
          {...inOrder(name)}
        />
      </View>
    );
  };

  return (
    <AccountPage
      title={translate('CIAM.REGISTRATION.TITLE')}
      backTestID={AccessibilityIDs.BackRegistration}
      scrollRef={scrollRef}
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('CIAM.REGISTRATION.SUBMIT'),
          onPress: handleFormSubmit,
          isLoading,
        },
      }}
    >
      <CredentialForm>
        <Box gap={16}>
          {personFields.map(typedField)}
          <View ref={fieldRef(Field.COUNTRY)}>
            <CountryField
              countries={dropdownCountries}
              onChange={setDropdownCountries}
              problem={problemOf(Field.COUNTRY)}
            />
          </View>
          {passwordFields.map(typedField)}
          <PasswordRules password={values.password} />
        </Box>
      </CredentialForm>
      <Box gap={4}>
        {consents.map(({ name, labelKey, testID }) => {
          const label = translate(labelKey);
          // Only the terms and the EULA have a policy to read. If the profile has no address for
          // one, its link is left out and the checkbox stays usable.
          const address =
            name === Field.TERMS_AND_CONDITIONS || name === Field.EULA ? policies?.[name]?.url : undefined;
          // The ref sits on the whole row, so scrolling to a missing consent brings the checkbox
          // and its link into view together.
          return (
            <View key={name} ref={fieldRef(name)} style={styles.consent}>
              <View testID={testID} style={styles.box}>
                <Checkbox
                  label={label}
                  isSelected={values[name]}
                  onPress={(isSelected) => setValue(name, isSelected)}
                  errorMessage={problemOf(name)}
                />
              </View>
              {address && (
                <View style={styles.link}>
                  <LinkButton
                    label={translate('CIAM.REGISTRATION.READ')}
                    accessibilityLabel={`${translate('CIAM.REGISTRATION.READ')}: ${label}`}
                    onPress={() => void openAddress(address)}
                  />
                </View>
              )}
            </View>
          );
        })}
      </Box>
      {refusal && !refusedField && (
        <View ref={fieldRef(NOTICE)}>
          <Notice text={translate(refusal.textKey)} />
        </View>
      )}
      <LeaveQuestion isChanged={!isAccepted && Object.values(values).some(Boolean)} />
    </AccountPage>
  );
}

/** The form that makes an account. */
export function RegistrationScreen() {
  return (
    <NeedsProfile title={translate('CIAM.REGISTRATION.TITLE')} backTestID={AccessibilityIDs.BackRegistration}>
      <RegistrationForm />
    </NeedsProfile>
  );
}

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', gap: 12 },
  box: { flex: 1 },
  // On the line of the box, also when there is a problem below it.
  link: { height: 48, justifyContent: 'center' },
});
