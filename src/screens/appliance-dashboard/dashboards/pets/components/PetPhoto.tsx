import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { useBlobImage } from '@/_shared/kuv-ui/components/animation/useBlobImage';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { isOwnPage } from '@/services/configuration/model/isOwnPage';
import { PetType, type Pet } from '@/services/model/records/Pet';

interface PetPhotoProps {
  pet: Pick<Pet, 'image' | 'type'> | undefined;
  /** Of a circle. Without it the photo fills its frame. */
  size?: number;
}

/** A pet's photo, or the default picture for its type. */
export function PetPhoto({ pet, size }: PetPhotoProps) {
  const drawn = packagedAddress(`pet-${pet?.type ?? PetType.DOG}`);
  // The platform's images would ask the maker's cloud without the session, and be refused.
  const isGuarded = !!pet?.image && isOwnPage(pet.image);
  const { petImage } = useBlobImage(isGuarded ? pet.image : undefined);
  const photo = isGuarded ? petImage : pet?.image;
  return (
    <Picture
      source={{ uri: photo || drawn, fallback: drawn }}
      {...(size && { width: size, height: size, borderRadius: size / 2 })}
    />
  );
}
