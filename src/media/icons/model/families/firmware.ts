import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily } from '../iconRows.ts';
import { ring } from '../shapes.ts';

/** Updates, and what stands in their way. */
export const firmware = iconFamily(
  { size: 24, viewBox: true, paint: { from: 'color', or: colors.mineShaft } },
  {
    ApplianceUpdatingFirmwareSvg: {
      size: 48,
      layers: [area('#313131', ring(24, 24, 24)), { motif: 'system_update_alt', place: 30, paint: '#FFF' }],
    },
    TickMark: { motif: 'download_done', paint: { from: 'color', or: '#FFF' } },
    BeverageIcon: { motif: 'local_cafe', paint: { from: 'color', or: '#45B643' } },
    UpdateSign: 'system_update_alt',
    WifiErrorConnection: { size: 144, motif: 'wifi_off', paint: { from: 'color', or: '#8C8C8C' } },
  },
);
