/*
 * Cleans and checks what is typed into the installer form.
 */
import { emailProblem } from '@/account/model/signInRules';
import { bareNumber, isPhoneNumber } from '@/app/core/phoneNumber';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

export type InstallerForm = Required<InstallerProfile>;

export const emptyForm: InstallerForm = { fullName: '', company: '', phoneNumber: '', email: '' };

export const profileOf = ({ fullName, company, phoneNumber, email }: InstallerForm): InstallerForm => ({
  fullName: fullName.trim(),
  company: company.trim(),
  phoneNumber: bareNumber(phoneNumber),
  email: email.trim().toLowerCase(),
});

/** By field, the key of what is wrong with it. Company and phone may be left out. */
export function problemsOf(form: InstallerForm): Partial<InstallerForm> {
  // The cleaned values are checked, so a name of spaces counts as missing. An empty result means
  // that the form can be sent.
  const { fullName, phoneNumber, email } = profileOf(form);
  return {
    ...(!fullName && { fullName: 'REMOTE_MONITORING.FORM.NO_NAME' }),
    ...(phoneNumber && !isPhoneNumber(phoneNumber) && { phoneNumber: 'REMOTE_MONITORING.FORM.NOT_A_PHONE' }),
    ...(emailProblem(email) && { email: 'REMOTE_MONITORING.FORM.NOT_AN_EMAIL' }),
  };
}
