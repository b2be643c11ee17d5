/*
 * Renders the form for an email address and a new password entered twice, with the password rules
 * below. It keeps no values itself: the password reset passed in as props supplies the form, the
 * sending and the problem that sending has met. Problems of a single field appear at that field,
 * and a problem without a field appears as a notice under the form.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PasswordField } from '@/_shared/design-system/components/input/PasswordField';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { CredentialForm } from '@/platform/credential-form/CredentialForm';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { useFieldOrder } from '../sign-in/useFieldOrder';
import type { PasswordReset } from '../sign-in/usePasswordReset';
import { AccountPage } from './AccountPage';
import { Notice } from './Notice';
import { PasswordRules } from './PasswordRules';

/**
 * Each name is at once the key of the form's value, of its problem and of its place in the field
 * order. The const assertion keeps the names literal, so TypeScript can check them against the
 * form.
 */
const passwords = [
  { name: 'password', labelKey: 'CIAM.PASSWORD.NEW', testID: AccessibilityIDs.Password },
  { name: 'confirmPassword', labelKey: 'CIAM.PASSWORD.AGAIN', testID: AccessibilityIDs.ConfirmPassword },
] as const;

/** The first half of a forgotten password: whose it is, and the new one. */
export function NewPasswordPage({ form, isLoading, problem, send }: PasswordReset) {
  // The fields report changes through setValue and their loss of focus through leaveField; what
  // they display comes back through values and shownProblem.
  const { values, setValue, leaveField, shownProblem } = form;
  // The form's own problem goes before the one from sending. If sending has reported a problem for
  // email, problemOf('email') gives its text unless the form has one to show there, and
  // problemOf('password') isn't affected by it. Without either, the result is undefined and the
  // field shows no error.
  const problemOf = (name: keyof typeof values) => {
    const textKey = shownProblem(name) ?? (problem?.field === name ? problem.textKey : undefined);
    return textKey && translate(textKey);
  };

  // The names repeat the order in which the fields are rendered below, and each field spreads what
  // inOrder gives for its name. A field that is moved or added has to change here as well. The
  // arrow function calls send without whatever arguments the hook passes, as the button does with
  // its press event.
  const inOrder = useFieldOrder(['email', 'password', 'confirmPassword'], () => send());

  return (
    <AccountPage
      title={translate('CIAM.FORGOT_PASSWORD.TITLE')}
      subtitle={translate('CIAM.FORGOT_PASSWORD.SUBTITLE')}
      backTestID={AccessibilityIDs.BackPasswordRecovery}
      buttons={{
        buttonPrimary: { label: translate('CIAM.FORGOT_PASSWORD.SUBMIT'), onPress: () => send(), isLoading },
      }}
    >
      <CredentialForm>
        <Box gap={16}>
          <TextField
            testID={AccessibilityIDs.Email}
            label={translate('CIAM.SIGN_IN.EMAIL')}
            value={values.email}
            onChange={(email) => setValue('email', email)}
            onBlurAction={() => leaveField('email')}
            errorMessage={problemOf('email')}
            autoComplete="username"
            textContentType="username"
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="email-address"
            {...inOrder('email')}
          />
          {passwords.map(({ name, labelKey, testID }) => (
            <PasswordField
              key={name}
              testID={testID}
              label={translate(labelKey)}
              value={values[name]}
              onChange={(password) => setValue(name, password)}
              onBlurAction={() => leaveField(name)}
              errorMessage={problemOf(name)}
              autoComplete="new-password"
              textContentType="newPassword"
              {...inOrder(name)}
            />
          ))}
          <PasswordRules password={values.password} />
        </Box>
      </CredentialForm>
      {problem && !problem.field && <Notice text={translate(problem.textKey)} />}
    </AccountPage>
  );
}
