import { registrationProblems, type RegistrationValues } from '../model/registrationRules';
import { useForm } from './useForm';

const nothing: RegistrationValues = {
  name: '',
  surname: '',
  email: '',
  phonenumber: '',
  countryCode: '',
  password: '',
  confirmPassword: '',
  privacyThirdParties: false,
  marketing: false,
  termsAndCondition: false,
  eula: false,
};

/** The state of the registration form. The country is held by its drop-down, and only passed in for validation. */
export const useRegistrationForm = (countryCode: string) =>
  useForm(nothing, (values) => registrationProblems({ ...values, countryCode }));
