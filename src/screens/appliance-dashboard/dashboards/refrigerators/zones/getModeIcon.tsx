import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { modeIconOf } from './model/modeIcons';

/** A mode's sign: white for a selected, blue card. Rows and choices of the design system take `modeIconOf` instead. */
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
