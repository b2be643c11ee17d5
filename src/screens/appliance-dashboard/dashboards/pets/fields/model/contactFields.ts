/*
 * Describes the fields of a pet's contact and converts them to and from texts. A contact is found
 * by its profession, so one page edits one entry of the list. Saving makes sure that the entry
 * exists, writes its fields one after another and then drops entries that say nothing.
 */
import type { Pet, PetContact, PetProfession } from '@/services/model/records/Pet';
import type { PetFieldSection, PetTexts } from './PetField';

/**
 * These keys decide what is read, what is saved and whether a contact counts as empty. A new field
 * in the sections needs its key here too.
 */
const keys = ['name', 'phoneNumber', 'email', 'address'] as const;
type ContactKey = (typeof keys)[number];

export const contactSections: readonly PetFieldSection[] = [
  {
    fields: [
      { name: 'name', title: 'PET.CONTACTS.NAME', kind: 'text', autoCapitalize: 'words', maxLength: 60 },
      { name: 'phoneNumber', title: 'PET.CONTACTS.PHONE', kind: 'text', keyboardType: 'phone-pad', maxLength: 30 },
      {
        name: 'email',
        title: 'PET.CONTACTS.EMAIL',
        kind: 'text',
        keyboardType: 'email-address',
        autoCapitalize: 'none',
      },
      { name: 'address', title: 'PET.CONTACTS.ADDRESS', kind: 'text', multiline: true, maxLength: 200 },
    ],
  },
];

/** Copies the list with one changed field of a contact. Never adds a contact. */
export const getMappedPetProfessionPayload = (
  contacts: readonly PetContact[],
  profession: PetProfession,
  { key, text }: { key: ContactKey; text: string },
): PetContact[] =>
  contacts.map((contact) => (contact.profession === profession ? { ...contact, [key]: text } : { ...contact }));

/**
 * Finds the first match, while getMappedPetProfessionPayload changes every contact with that
 * profession.
 */
const contactOf = (pet: Pet, profession: PetProfession) =>
  pet.professionals?.find((contact) => contact.profession === profession);

/**
 * Without such a contact all four texts are empty, so adding one works like editing one.
 */
export function contactTexts(pet: Pet, profession: PetProfession): PetTexts {
  const contact = contactOf(pet, profession);
  return Object.fromEntries(keys.map((key) => [key, contact?.[key] ?? '']));
}

/** Updates a contact. If all its fields are empty, it's removed. */
export function withContact<Known extends Pet>(pet: Known, profession: PetProfession, texts: PetTexts): Known {
  // The service may return null instead of an empty list.
  const professionals = pet.professionals ?? [];
  // The mapping below never adds a contact, so a missing one is first appended with nothing but
  // its profession.
  const listed = contactOf(pet, profession) ? professionals : [...professionals, { profession }];
  const changed = keys.reduce<readonly PetContact[]>(
    (contacts, key) => getMappedPetProfessionPayload(contacts, profession, { key, text: texts[key]?.trim() ?? '' }),
    listed,
  );
  // Checks the whole list, not just the edited contact. A profession alone doesn't keep an entry,
  // so a new contact left blank disappears again.
  const telling = changed.filter((contact) => keys.some((key) => contact[key]));
  // An empty list would count as filled in for the profile's completion, hence undefined.
  return { ...pet, professionals: telling.length > 0 ? telling : undefined };
}
