import { emailProblem } from '@/account/model/signInRules';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

export type InstallerForm = Required<InstallerProfile>;

export const emptyForm: InstallerForm = { fullName: '', company: '', phoneNumber: '', email: '' };

const PHONE = /^\+?(?:[\s()/-]*\d){6,15}$/;

export const profileOf = ({ fullName, company, phoneNumber, email }: InstallerForm): InstallerForm => ({
  fullName: fullName.trim(),
  company: company.trim(),
  phoneNumber: phoneNumber.trim(),
  email: email.trim().toLowerCase(),
});

/** By field, the key of what is wrong with it. Company and phone may be left out. */
export function problemsOf(form: InstallerForm): Partial<InstallerForm> {
  const { fullName, phoneNumber, email } = profileOf(form);
  return {
    ...(!fullName && { fullName: 'REMOTE_MONITORING.FORM.NO_NAME' }),
    ...(phoneNumber && !PHONE.test(phoneNumber) && { phoneNumber: 'REMOTE_MONITORING.FORM.NOT_A_PHONE' }),
    ...(emailProblem(email) && { email: 'REMOTE_MONITORING.FORM.NOT_AN_EMAIL' }),
  };
}
