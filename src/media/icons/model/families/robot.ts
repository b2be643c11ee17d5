import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

const { mineShaft, pampas, silverChalice } = colors;
const named = { from: 'color', or: mineShaft, names: { white: pampas } } as const;

/** Vacuum cleaners, of their own will or by hand. */
export const robot = iconFamily(
  { size: 40 },
  {
    BotAction: { motif: 'tabler:tornado', paint: '#FFF' },
    BotAppliance: { motif: 'robot', paint: '#000' },
    BotLowDirty: { motif: 'dirtBin', paint: named },
    BotSurface: { motif: 'floor', paint: named },
    CornerRobot: {
      motif: 'robotCorner',
      size: 32,
      paint: { from: 'color', or: mineShaft, names: { white: pampas, grey: silverChalice } },
    },
    CvcSvg: { motif: 'stickVacuum', viewBox: true, paint: { from: 'color', or: colors.veniceBlu } },
  },
);
