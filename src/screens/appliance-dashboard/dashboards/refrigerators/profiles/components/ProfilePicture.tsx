/*
 * Draws the bundled picture of the given name as a rounded thumbnail.
 */
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { packagedAddress } from '@/media/pictures/model/contentPicture';

export const ProfilePicture = ({ name }: { name: string }) => (
  <Picture source={{ uri: packagedAddress(name) }} width={64} height={48} borderRadius={10} />
);
