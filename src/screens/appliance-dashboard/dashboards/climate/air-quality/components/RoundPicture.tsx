import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { packagedAddress } from '@/media/pictures/model/contentPicture';

export const RoundPicture = ({ name, size }: { name: string; size: number }) => (
  <Picture source={{ uri: packagedAddress(name) }} width={size} height={size} borderRadius={size} />
);
