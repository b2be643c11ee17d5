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

/** What a person has done with a slot. */
export interface ContactChange {
  id: number;
  /** The contact that they saw there, and those that they sent before: an answer may have got lost. */
  known: readonly (AlertContact | undefined)[];
  /** Undefined to remove it. */
  contact: AlertContact | undefined;
}

const isSame = (one: AlertContact, other: AlertContact | undefined) =>
  one.name === other?.name && one.prefix === other.prefix && one.phoneNumber === other.phoneNumber;

const withSlot = (contacts: readonly AlertContact[], id: number, contact?: AlertContact) =>
  [...contacts.filter((other) => other.id !== id), ...(contact ? [contact] : [])].sort((a, b) => a.id - b.id);

/**
 * The list to save after a change. If another phone has filled the slot meanwhile, that contact stays, and the new one
 * takes a free slot. Undefined if that's impossible.
 */
export function withChange(contacts: readonly AlertContact[], { id, known, contact }: ContactChange) {
  const stored = contacts.find((one) => one.id === id);
  if (!stored || known.some((one) => isSame(stored, one))) return withSlot(contacts, id, contact);
  // The change was saved before, but its answer got lost.
  if (contact && contacts.some((one) => isSame(one, contact))) return contacts;
  const free = slotsOf(contacts).find((slot) => !slot.contact);
  return contact && free && withSlot(contacts, free.id, { ...contact, id: free.id });
}

/** International numbers have at most 15 digits, including the prefix. */
export const fitsPrefix = (prefix: string, number: string) =>
  /^\d{6,}$/.test(number) && `${prefix}${number}`.replace('+', '').length <= 15;
