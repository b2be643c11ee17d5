import type { Brand } from '@/appliances/model/Brand';
import { demoAppliances } from './demoAppliances';
import { favouritesOf } from './demoCommands';

const favourites = (type: string, brand?: string) => {
  const appliance = demoAppliances.find(
    ({ applianceTypeName, brand: own }) => applianceTypeName === type && (!brand || own === brand),
  );
  return { favourites: appliance ? favouritesOf(appliance) : [] };
};

/** What a person is asked before a program is suggested. */
const choices: Record<string, Record<string, readonly string[]>> = {
  W: {
    fabric: ['COTTON', 'MIXED', 'SYNTHETIC', 'DELICATE'],
    dirtyLevel: ['1', '2', '3'],
    clothColor: ['WHITE', 'LIGHT', 'DARK'],
  },
  D: { fabric: ['COTTON', 'MIXED', 'SYNTHETIC', 'DELICATE'], dryLevel: ['1', '2', '3', '4'] },
  DW: { dishes: ['MIXED', 'GLASS', 'POTS'], dirtyLevel: ['1', '2', '3'] },
};

/** The program that is suggested, whatever was chosen. */
const suggested: Record<string, Record<string, string | number>> = {
  W: { prName: 'PROGRAMS.WM_WD.MIXED', temp: 30, spinSpeed: 1000, dirtyLevel: 2 },
  D: { prName: 'PROGRAMS.TD.MIXED', dryLevel: 3 },
  DW: { prName: 'PROGRAMS.DW.AUTO_CARE', functionalId: 2, temp: 60, duration: 135, halfLoad: 0, extraDry: 0 },
};

const guideOf = (type: string) => (type === 'DW' ? 'DW' : type === 'TD' ? 'D' : 'W');

const answers = {
  APPLIANCE_FAVOURITE_COMMANDS: favourites,
  FAVORITE_COMMANDS: favourites,
  GUIDED_WASHING_CLUSTER: (type: string) => choices[guideOf(type)],
  GUIDED_DRYING_CLUSTER: () => choices.D,
  GUIDED_WASHING_SUGGESTED_PROGRAM: (type: string) => suggested[guideOf(type)],
};

/** What the demo answers for laundry and dishes. All series answer alike. */
export const getDemoMockObject = (kind: keyof typeof answers, type: string, brand?: Brand | string) => ({
  payload: answers[kind](type, brand),
});
