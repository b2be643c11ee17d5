import type { AlertContact } from '@/account/model/alertContacts';

const placeholders = ['AP.CO_ALERT.FIRST_CONTACT', 'AP.CO_ALERT.SECOND_CONTACT', 'AP.CO_ALERT.THIRD_CONTACT'];

export interface ContactSlot {
  id: number;
  placeholder: string;
  contact: AlertContact | undefined;
}

/** A contact's id is the index of its slot, whatever its index in the list. */
export const slotsOf = (contacts: readonly AlertContact[]): ContactSlot[] =>
  placeholders.map((placeholder, id) => ({ id, placeholder, contact: contacts.find((contact) => contact.id === id) }));

/** The list to save after a slot was changed or cleared. */
export const withSlot = (contacts: readonly AlertContact[], id: number, contact?: AlertContact) =>
  [...contacts.filter((other) => other.id !== id), ...(contact ? [contact] : [])].sort((a, b) => a.id - b.id);

/** Removes spaces and punctuation from a phone number. */
export const bareNumber = (typed: string) => typed.replace(/[\s()./-]/g, '');

/** International numbers have at most 15 digits, including the prefix. */
export const isPhoneNumber = (prefix: string, number: string) =>
  /^\d{6,}$/.test(number) && `${prefix}${number}`.replace('+', '').length <= 15;
