import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { PetType, type Pet } from '@/services/model/records/Pet';

/** A pet's photo in a circle, or the default picture for its type. */
export function PetPhoto({ pet, size }: { pet: Pick<Pet, 'image' | 'type'> | undefined; size: number }) {
  const drawn = packagedAddress(`pet-${pet?.type ?? PetType.DOG}`);
  return (
    <Picture
      source={{ uri: pet?.image || drawn, fallback: drawn }}
      width={size}
      height={size}
      borderRadius={size / 2}
    />
  );
}
