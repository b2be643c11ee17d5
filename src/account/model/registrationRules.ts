/*
 * Decides what is wrong with the values of the registration and of the password reset. Small rules
 * for single fields return a text key, or undefined if the field is fine, and two functions gather
 * them into an object by field. Both forms share the e-mail and password rules, so a change to one
 * of these affects both.
 */
import { isPhoneNumber } from '@/app/core/phoneNumber';
import type { RegistrationForm } from './registrationOf';
import { emailProblem } from './signInRules';

/** The fields of the registration form, as its values name them. */
export const Field = {
  EMAIL: 'email',
  NAME: 'name',
  SURNAME: 'surname',
  PHONE_NUMBER: 'phonenumber',
  COUNTRY: 'countryCode',
  PASSWORD: 'password',
  CONFIRM_PASSWORD: 'confirmPassword',
  PRIVACY_THIRD_PARTIES: 'privacyThirdParties',
  MARKETING: 'marketing',
  TERMS_AND_CONDITIONS: 'termsAndCondition',
  EULA: 'eula',
} as const;

/**
 * `RegistrationForm` holds the version of the accepted terms as a text; here the same name is a
 * yes or no, hence the `Omit`.
 */
export interface RegistrationValues extends Omit<RegistrationForm, 'termsAndCondition'> {
  confirmPassword: string;
  termsAndCondition: boolean;
  eula: boolean;
}

/** The text key of what is wrong with a field, by field. */
export type Problems<Values> = { [Name in keyof Values]?: string };

/**
 * Spaces alone count as empty. The trimming serves the check only and doesn't alter the value.
 */
const filled = (text: string, problem: string) => (text.trim() ? undefined : problem);

/** What a password needs, each with the text of the list under the field. */
export const passwordRules = [
  { textKey: 'CIAM.PASSWORD.RULE_LENGTH', holds: (password: string) => password.length >= 8 },
  {
    textKey: 'CIAM.PASSWORD.RULE_LETTERS',
    // Differing from both forms takes a small and a capital letter: "engine1843" equals its
    // lower-case form and fails, while "Engine1843" differs from both.
    holds: (password: string) => password !== password.toLowerCase() && password !== password.toUpperCase(),
  },
  { textKey: 'CIAM.PASSWORD.RULE_NUMBER', holds: (password: string) => /\d/.test(password) },
] as const;

export const newPasswordProblem = (password: string) => {
  // An empty password would also break the rules below, so it is told apart first.
  if (!password) return 'CIAM.PASSWORD.EMPTY';
  return passwordRules.every(({ holds }) => holds(password)) ? undefined : 'CIAM.PASSWORD.TOO_WEAK';
};

/**
 * Compares exactly, spaces included. Two equal but weak passwords give no problem here, only at
 * the first field.
 */
export const repeatedPasswordProblem = (password: string, repeated: string) => {
  if (!repeated) return 'CIAM.PASSWORD.EMPTY_AGAIN';
  return repeated === password ? undefined : 'CIAM.PASSWORD.DIFFERENT';
};

/** A number may be left out. */
export const phoneProblem = (phone: string) =>
  phone.trim() === '' || isPhoneNumber(phone) ? undefined : 'CIAM.REGISTRATION.NOT_A_PHONE';

/**
 * Checks all fields at once instead of stopping at the first problem. Valid fields keep their key
 * with undefined, so look at the values, not at the number of keys.
 */
export function registrationProblems(values: RegistrationValues): Problems<RegistrationValues> {
  return {
    name: filled(values.name, 'CIAM.REGISTRATION.EMPTY_NAME'),
    surname: filled(values.surname, 'CIAM.REGISTRATION.EMPTY_SURNAME'),
    email: emailProblem(values.email),
    phonenumber: phoneProblem(values.phonenumber),
    countryCode: filled(values.countryCode, 'CIAM.REGISTRATION.EMPTY_COUNTRY'),
    password: newPasswordProblem(values.password),
    confirmPassword: repeatedPasswordProblem(values.password, values.confirmPassword),
    termsAndCondition: values.termsAndCondition ? undefined : 'CIAM.REGISTRATION.TERMS_NEEDED',
    eula: values.eula ? undefined : 'CIAM.REGISTRATION.TERMS_NEEDED',
  };
}

export interface PasswordResetValues {
  email: string;
  password: string;
  confirmPassword: string;
}

export const passwordResetProblems = (values: PasswordResetValues): Problems<PasswordResetValues> => ({
  email: emailProblem(values.email),
  password: newPasswordProblem(values.password),
  confirmPassword: repeatedPasswordProblem(values.password, values.confirmPassword),
});
