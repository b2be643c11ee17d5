import type { ReactNode } from 'react';
import { CachedLottieView } from '@/_shared/kuv-ui/components/animation/CachedLottieView';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { iconStyle, type IconSize } from '../../model/iconStyles';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from './IconMonochrome';

export interface IconWorkingApplianceProps {
  /** Such as "WM": the animation's name in the catalogue of the cloud. */
  name: string;
  size?: IconSize;
  /** In points: for places where no icon size is large enough. */
  side?: number;
  /** Stands there until it plays. */
  still?: ReactNode;
}

/** The moving icon of an appliance at work. */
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
