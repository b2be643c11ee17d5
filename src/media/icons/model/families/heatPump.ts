import { iconFamily } from '../iconRows.ts';

/** An icon for a combination of two modes. */
const also = (mode: string, more: string) => [
  { motif: mode, place: [0, 0, 24] as [number, number, number] },
  { motif: more, place: [17, 16, 16] as [number, number, number] },
];

/** What a heat pump does, and the rooms that it does it for. */
export const heatPump = iconFamily(
  { size: 32, viewBox: true, paint: { from: 'color', or: 'currentColor' } },
  {
    ModeAuto: 'autorenew',
    ModeAutoDhw: also('autorenew', 'water_drop-fill'),
    ModeHeat: 'mode_heat',
    ModeHeatDhw: also('mode_heat', 'water_drop-fill'),
    ModeCool: 'mode_cool',
    ModeCoolDhw: also('mode_cool', 'water_drop-fill'),
    ModeDhw: 'water_drop',
    ModePool: 'pool',
    ModeHeatPool: also('mode_heat', 'pool'),
    HolidayMode: 'beach_access',

    Bathroom: 'bathtub',
    Bedroom: 'bed',
    Desk: 'desk',
    Hallway: 'door_open',
    KidsRoom: 'crib',
    Kitchen: 'countertops',
    LivingRoom: 'weekend',
  },
);
