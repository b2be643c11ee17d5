import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** What a purifier does beside cleaning the air. */
export const airPurifier = iconFamily(
  { size: 24, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    PurifierAddCircle: 'add_circle',
    PurifierAroma: 'air_freshener',
    PurifierHumidity: 'humidity_mid',
    PurifierNight: 'bedtime',
    PurifierDoor: 'meeting_room',
    PurifierStop: 'stop_circle',
  },
);
