import { bareNumber } from '@/app/core/phoneNumber';
import type { RegistrationRequest } from './userEndpoints';

/** The sign-up form's values. */
export interface RegistrationForm {
  email: string;
  name: string;
  surname: string;
  phonenumber: string;
  countryCode: string;
  password: string;
  /** Consent to hand data to third parties. */
  privacyThirdParties: boolean;
  marketing: boolean;
  /** The version of the accepted terms. */
  termsAndCondition?: string;
}

export const registrationOf = (form: RegistrationForm): RegistrationRequest => ({
  userdata: {
    email: form.email,
    name: form.name,
    surname: form.surname,
    phonenumber: bareNumber(form.phonenumber),
    country: form.countryCode,
  },
  password: form.password,
  policies: {
    privacyThirdParties: form.privacyThirdParties,
    marketingJXBPersonal: form.marketing,
    conditionOfUse: form.termsAndCondition,
  },
  preferredMFA: 'email',
});
