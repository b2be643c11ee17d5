import type { ReactNode } from 'react';
import { CachedLottieView } from '@/_shared/kuv-ui/components/animation/CachedLottieView';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { iconStyle, type IconSize } from '../../model/iconStyles';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from './IconMonochrome';

export interface IconWorkingApplianceProps {
  /** The animation's name in the cloud's catalogue, such as "WM". */
  name: string;
  size?: IconSize;
  /** The size in points, where no icon size is large enough. */
  side?: number;
  /** Shown until the animation plays. */
  still?: ReactNode;
}

/** The animated icon of a running appliance. */
export function IconWorkingAppliance({ name, size = 'md', side, still }: IconWorkingApplianceProps) {
  const usualSide = iconStyle(useDesignSystem().semanticTkn).size[size].size;
  const uri = useAssetAddress('DS', 'ICON_WORKING_APPLIANCE', name);
  return (
    <CachedLottieView
      autoPlay
      loop
      source={{ uri }}
      still={still ?? <IconMonochrome name="icon.cross.placeholder" size={size} />}
      style={{ width: side ?? usualSide, height: side }}
    />
  );
}
