import { ElecWHMachMode, HPWHMachMode } from '@/appliances/model/machineModes';
import { members } from '@/appliances/model/phases/members';
import type { HeaterType } from './parameters';

export const modeType = members(
  'NORMAL_MODE',
  'AUTO_MODE',
  'ECO_MODE',
  'MAX_MODE',
  'ELEC_MODE',
  'BPS_MODE',
  'VAC_MODE',
);
export type ModeType = keyof typeof modeType;

/** The key under which "Don't show this again" is stored for the suggestion to heat against bacteria. */
export const BPS_SUGGESTION = 'BpsSuggestionPopup';

const byCode: Record<HeaterType, Readonly<Record<string, ModeType | undefined>>> = {
  WH: {
    [ElecWHMachMode.NORMAL]: 'NORMAL_MODE',
    [ElecWHMachMode.ECO]: 'ECO_MODE',
    [ElecWHMachMode.MAX]: 'MAX_MODE',
    [ElecWHMachMode.BPS]: 'BPS_MODE',
  },
  HW: {
    [HPWHMachMode.AUTO]: 'AUTO_MODE',
    [HPWHMachMode.ECO]: 'ECO_MODE',
    [HPWHMachMode.ELEC]: 'ELEC_MODE',
    [HPWHMachMode.VAC]: 'VAC_MODE',
  },
};

/** The mode for a value of `machMode`. */
export const modeOfCode = (type: HeaterType, machMode: string | undefined) => byCode[type][machMode ?? ''];

/** In order of priority, as a program's name may contain several of them. */
const namedModes = ['BPS', 'ECO', 'MAX', 'AUTO', 'ELEC', 'VAC', 'NORMAL'] as const;

/** The mode that a program such as "PROGRAMS.WH.ECO" sets. */
export function getModeToShowWH(programName = ''): ModeType | undefined {
  const name = namedModes.find((known) => programName.includes(known));
  return name && modeType[`${name}_MODE`];
}
