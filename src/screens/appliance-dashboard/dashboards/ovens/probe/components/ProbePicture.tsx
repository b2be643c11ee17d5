import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';

/** A picture from the cloud's list of assets, or the bundled one. */
export function ProbePicture({ asset, width, height = 220 }: { asset: string; width?: number; height?: number }) {
  return (
    <Picture
      source={useAssetPicture(asset)}
      width={width ?? '100%'}
      height={height}
      alignSelf="center"
      borderRadius={16}
    />
  );
}
