import type { AlertContact } from '@/account/model/alertContacts';

const placeholders = ['AP.CO_ALERT.FIRST_CONTACT', 'AP.CO_ALERT.SECOND_CONTACT', 'AP.CO_ALERT.THIRD_CONTACT'];

export interface ContactSlot {
  id: number;
  placeholder: string;
  contact: AlertContact | undefined;
}

/** A contact fills the slot of its id, whatever its place in the list. */
export const slotsOf = (contacts: readonly AlertContact[]): ContactSlot[] =>
  placeholders.map((placeholder, id) => ({ id, placeholder, contact: contacts.find((contact) => contact.id === id) }));

/** The list to save when one slot is filled anew, or emptied. */
export const withSlot = (contacts: readonly AlertContact[], id: number, contact?: AlertContact) =>
  [...contacts.filter((other) => other.id !== id), ...(contact ? [contact] : [])].sort((a, b) => a.id - b.id);

/** Without the blanks and signs that people write between digits. */
export const bareNumber = (typed: string) => typed.replace(/[\s()./-]/g, '');

/** An international number has at most 15 digits, with its prefix. */
export const isPhoneNumber = (prefix: string, number: string) =>
  /^\d{6,}$/.test(number) && `${prefix}${number}`.replace('+', '').length <= 15;
