import type { Pet } from '@/services/model/records/Pet';

export interface StoredPet extends Omit<Pet, 'PK' | 'SK'> {
  petId: string;
}

/** Converts the response's pets for the store: newest first, without the database keys. */
export function getPetDataFromApiResult(pets: readonly Pet[] | undefined): StoredPet[] | undefined {
  const now = Math.floor(Date.now() / 1000);
  return pets
    ?.map(({ PK: _pk, SK: _sk, ...pet }) => ({ ...pet, petId: pet.id }))
    .sort((a, b) => (b.createdAtUnix || now) - (a.createdAtUnix || now));
}
