import type { Pet } from '@/services/model/records/Pet';

export interface StoredPet extends Omit<Pet, 'PK' | 'SK'> {
  petId: string;
}

/** A pet in a response, which may lack its name. */
type ReceivedPet = Omit<Pet, 'name'> & Partial<Pick<Pet, 'name'>>;

/** Converts the response's pets for the store: newest first, without the database keys. */
export function getPetDataFromApiResult(pets: readonly ReceivedPet[] | undefined): StoredPet[] | undefined {
  const now = Math.floor(Date.now() / 1000);
  return pets
    ?.map(({ PK: _pk, SK: _sk, name = '', ...pet }) => ({ ...pet, name, petId: pet.id }))
    .sort((a, b) => (b.createdAtUnix || now) - (a.createdAtUnix || now));
}
