import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { useAssetPicture } from '@/_shared/kuv-ui/components/animation/useAssetPicture';

/** The picture at a key of the cloud's catalogue, else the app's own. */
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
