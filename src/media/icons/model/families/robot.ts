/*
 * Builds the robot vacuum icon table, where a paint can translate colour names used by callers
 * into palette colours.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

const { mineShaft, pampas, silverChalice, solidBlack, veniceBlu } = colors;
/**
 * A caller's white becomes pampas; without a colour the icon is mineShaft.
 */
const named = { from: 'color', or: mineShaft, names: { white: pampas } } as const;

/**
 * The blu argument sets what that name means for one icon: veniceBlu for SoundOnMin but mineShaft
 * for SoundOnMax, so the same name from a caller gives the two different colours.
 */
const sound = (motif: string, blu: string) => ({
  motif,
  size: 32,
  lineWidth: 80,
  paint: {
    from: 'color',
    or: mineShaft,
    names: { white: pampas, grey: silverChalice, black: solidBlack, blu },
  } as const,
});

/** Robot vacuum cleaners, with their automatic and manual modes. */
export const robot = iconFamily(
  { size: 40, paint: named },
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
    SoundOnMin: sound('tabler:volume-2', veniceBlu),
    SoundOnMax: sound('tabler:volume', mineShaft),
    StartCleaning: 'play_arrow',
    StopCleaning: 'stop',
    PlanCleaning: 'calendar_clock',
    GoToDock: 'robotDock',
    ChargeAndGo: 'robotGo',
    CvcSvg: { motif: 'stickVacuum', viewBox: true, paint: { from: 'color', or: colors.veniceBlu } },
  },
);
