import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** Adding an appliance. */
export const enrollment = iconFamily(
  { size: 24, viewBox: true, paint: { from: 'color', or: colors.mineShaft } },
  { QrCodeSign: 'qr_code_2' },
);
