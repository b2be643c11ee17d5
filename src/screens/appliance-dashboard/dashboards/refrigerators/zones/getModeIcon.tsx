import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { modeIconOf } from './model/modeIcons';

/** A mode's icon, white for a selected blue card. For rows and choices of the design system use `modeIconOf`. */
export function getModeIcon(
  mode: string | undefined,
  isSelected = false,
  color?: string,
  size?: 'sm' | 'md',
  isUpright = false,
) {
  const usual = isSelected ? colors.solidWhite : colors.mineShaft;
  return <IconMonochrome name={modeIconOf(mode, isUpright)} size={size ?? 'sm'} color={color ?? usual} />;
}
