/*
 * Tests the conversions between a pet's record and its editable texts. Most cases read the texts
 * of a sample pet, change some or none, write them back and compare the records. The helpers for
 * lists of vaccinations and contacts are also called directly.
 */
import { expect, test } from 'vitest';
import type { Pet } from '@/services/model/records/Pet';
import { aboutTexts, withAbout } from './aboutFields';
import { contactTexts, getMappedPetProfessionPayload, withContact } from './contactFields';
import { getPetVaccinePayload, medicalTexts, withMedical } from './medicalFields';

const RABIES = 'PET.DOG_VACCINES.RABIES';
/**
 * The offset of +09:00 and a weight of 9050 g, which isn't a whole tenth of a kilogram, would
 * reveal a lossy conversion.
 */
const luna: Pet = {
  id: 'p',
  name: 'Luna',
  type: 'dog',
  dob: '2021-04-12T00:00:00.000+09:00',
  weight: 9050,
  breed: 'Beagle',
  medicalInfo: { vaccines: [{ name: RABIES, date: '2025-05-06' }] },
  professionals: [
    { profession: 'VET', name: 'Dr Keller', phoneNumber: '1' },
    { profession: 'GROOMER', name: 'Wet Nose', phoneNumber: '2' },
  ],
};

test('unchanged fields are saved exactly as they were, with grams and time offset', () => {
  // toEqual ignores undefined properties, so the gender that withAbout sets to undefined makes no
  // difference.
  expect(withAbout(luna, aboutTexts(luna))).toEqual(luna);
  expect(withMedical(luna, medicalTexts(luna))).toEqual(luna);
  // Compares the groomer only, since the vet gains empty texts for the email and address.
  expect(withContact(luna, 'VET', contactTexts(luna, 'VET')).professionals?.[1]).toEqual(luna.professionals?.[1]);
});

test('what is emptied doesn’t count as filled', () => {
  const { name, weight, breed, gender } = withAbout(luna, { ...aboutTexts(luna), weight: '', breed: ' ', name: '' });
  // Passes only if weight, breed and gender are undefined. The blank name has fallen back to the
  // stored one.
  expect({ name, weight, breed, gender }).toEqual({ name: 'Luna' });
  const nala: Pet = { id: 'n', name: 'Nala' };
  expect(withMedical(nala, medicalTexts(nala)).medicalInfo).toBeUndefined();
  expect(withContact(nala, 'VET', contactTexts(nala, 'VET')).professionals).toBeUndefined();
});

test('a date that was a mistake can be taken away again', () => {
  // Rabies is the only medical entry, so clearing it empties the list and with it the whole
  // medicalInfo.
  expect(withMedical(luna, { ...medicalTexts(luna), [RABIES]: '' }).medicalInfo).toBeUndefined();
  expect(withAbout(luna, { ...aboutTexts(luna), dob: '' }).dob).toBeUndefined();
});

test('a vaccine stands once in its list', () => {
  // The extra batch shows the difference between the two paths: appending keeps existing entries
  // as they are, while replacing a date rebuilds them from name and date.
  const marked = [{ name: RABIES, date: '2025-05-06', batch: '7' }];
  const other = { name: 'PET.DOG_VACCINES.DISTEMPER', date: '2026-01-01' };
  expect(getPetVaccinePayload(marked, other.name, other.date)).toEqual([...marked, other]);
  expect(getPetVaccinePayload(marked, RABIES, '2026-05-06')).toEqual([{ name: RABIES, date: '2026-05-06' }]);
  expect(getPetVaccinePayload(undefined, other.name, other.date)).toEqual([other]);
});

test('a contact is changed alone, and added when there was none', () => {
  const contacts = luna.professionals!;
  const call = { key: 'phoneNumber', text: '3' } as const;
  expect(getMappedPetProfessionPayload(contacts, 'VET', call)).toEqual([
    { ...contacts[0], phoneNumber: '3' },
    contacts[1],
  ]);
  // No contact has this profession, so the list comes back with equal content.
  expect(getMappedPetProfessionPayload(contacts, 'OTHER', call)).toEqual(contacts);
  // toMatchObject allows for the empty phone number, email and address that the added contact also
  // gets.
  expect(withContact(luna, 'OTHER', { name: 'Aunt Rosa' }).professionals).toMatchObject([
    ...contacts,
    { profession: 'OTHER', name: 'Aunt Rosa' },
  ]);
});
