/*
 * Shows one of the packaged proactive pictures, centred and with rounded corners, at the full
 * width available.
 */
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { ProactivePictureName } from './model/pictures';

interface ProactivePictureProps {
  name: ProactivePictureName;
  /**
   * In the layout's units, 200 unless given.
   */
  height?: number;
  /**
   * Limits the full width, which otherwise has no bound here.
   */
  maxWidth?: number;
}

export const ProactivePicture = ({ name, height = 200, maxWidth }: ProactivePictureProps) => (
  <Picture
    source={{ uri: packagedAddress(name) }}
    width="100%"
    maxWidth={maxWidth}
    height={height}
    alignSelf="center"
    borderRadius={16}
  />
);
