import type { Pet, WholePet } from '@/services/model/records/Pet';

/** Names what isn't filled in: a service may keep the former value of what a request leaves out. */
export const wholePet = ({
  dob = null,
  weight = 0,
  breed = '',
  particularSigns = '',
  microchipCode = '',
  medicalInfo = null,
  professionals = null,
  ...pet
}: WholePet & Pick<Pet, 'id'>): WholePet => ({
  ...pet,
  dob,
  weight,
  breed,
  particularSigns,
  microchipCode,
  medicalInfo,
  professionals,
});
