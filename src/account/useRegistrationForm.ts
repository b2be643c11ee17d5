import { registrationProblems, type RegistrationValues } from './model/registrationRules';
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

/** The registration form. The country lies in its drop-down, and is handed in to be checked with the rest. */
export const useRegistrationForm = (countryCode: string) =>
  useForm(nothing, (values) => registrationProblems({ ...values, countryCode }));
