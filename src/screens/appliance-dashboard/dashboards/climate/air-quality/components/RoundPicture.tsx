/*
 * Shows a packaged picture, looked up by name, cropped to a 72-wide circle.
 */
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { packagedAddress } from '@/media/pictures/model/contentPicture';

export const RoundPicture = ({ name }: { name: string }) => (
  <Picture source={{ uri: packagedAddress(name) }} width={72} height={72} borderRadius={72} />
);
