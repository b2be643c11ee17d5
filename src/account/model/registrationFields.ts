/*
 * Describes the typed inputs of the registration as data, in two lists: the person's details and
 * the new password with its repetition. Each entry joins a form value's name to its label, its
 * test ID and its keyboard and autofill hints. The e-mail is offered as the username, so that a
 * password manager can store it with the new password.
 */
import type { TextInputProps } from 'react-native';
import { AccessibilityIDs } from './accessibilityIds';

/**
 * The country and the consents have no entry, as they aren't typed.
 */
type FieldName = 'name' | 'surname' | 'email' | 'phonenumber' | 'password' | 'confirmPassword';

/**
 * Picked from React Native's own props, so a hint that `TextInput` doesn't know fails to compile.
 */
export interface TypedField extends Pick<
  TextInputProps,
  'autoComplete' | 'autoCapitalize' | 'autoCorrect' | 'keyboardType' | 'textContentType'
> {
  name: FieldName;
  labelKey: string;
  testID: string;
  isPassword?: boolean;
}

/** The fields that are typed, in their order, with what the system may fill in for the person. */
export const personFields: readonly TypedField[] = [
  {
    name: 'name',
    labelKey: 'CIAM.REGISTRATION.NAME',
    testID: AccessibilityIDs.Name,
    autoComplete: 'given-name',
    textContentType: 'givenName',
    autoCapitalize: 'words',
    autoCorrect: false,
  },
  {
    name: 'surname',
    labelKey: 'CIAM.REGISTRATION.SURNAME',
    testID: AccessibilityIDs.Surname,
    autoComplete: 'family-name',
    textContentType: 'familyName',
    autoCapitalize: 'words',
    autoCorrect: false,
  },
  {
    name: 'email',
    labelKey: 'CIAM.SIGN_IN.EMAIL',
    testID: AccessibilityIDs.Email,
    autoComplete: 'username',
    textContentType: 'username',
    autoCapitalize: 'none',
    autoCorrect: false,
    keyboardType: 'email-address',
  },
  {
    name: 'phonenumber',
    labelKey: 'CIAM.REGISTRATION.PHONE',
    testID: AccessibilityIDs.Phone,
    autoComplete: 'tel',
    textContentType: 'telephoneNumber',
    keyboardType: 'phone-pad',
  },
];

/**
 * Both entries ask for a new password; a hint for the current one would invite filling in a saved
 * password.
 */
export const passwordFields: readonly TypedField[] = [
  {
    name: 'password',
    labelKey: 'CIAM.PASSWORD.LABEL',
    testID: AccessibilityIDs.Password,
    autoComplete: 'new-password',
    textContentType: 'newPassword',
    isPassword: true,
  },
  {
    name: 'confirmPassword',
    labelKey: 'CIAM.PASSWORD.AGAIN',
    testID: AccessibilityIDs.ConfirmPassword,
    autoComplete: 'new-password',
    textContentType: 'newPassword',
    isPassword: true,
  },
];
