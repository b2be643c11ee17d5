import type { Appliance } from '@/appliances/model/Appliance';
import { unitInSight } from '@/appliances/model/laundryUnits';
import type { Phase } from '@/appliances/model/phases/Phase';
import { programPhases } from '@/appliances/model/phases/programPhases';

/** The types with their own dashboard. A laundry centre consists of a washing machine and a dryer. */
export type LaundryType = 'WM' | 'WD' | 'TD' | 'DW' | 'NC';

type Values = Readonly<Record<string, string | undefined>>;

/** A stage in the progress bar. Its text key is `LAUNDRY.STAGE.${name}`. */
export interface Stage {
  name: string;
  phases: readonly Phase[];
  /** If undefined, every program has this stage. */
  isIn?: (values: Values) => boolean;
}

interface LaundryKind {
  stages: readonly Stage[];
  /** The phases by `prPhase`. The appliance keeps reporting that code during a pause. */
  phaseCodes: Readonly<Record<string, Phase | undefined>>;
  /** The parameters on a program's card, in order of display. */
  cells: readonly string[];
  /** The number of programs that the dashboard lists. */
  listedPrograms: number;
}

const anyOn =
  (...names: string[]) =>
  (values: Values) =>
    names.some((name) => (values[name] || '0') !== '0');
const washes = ({ temp }: Values) => temp !== undefined;

const washer: LaundryKind = {
  stages: [
    { name: 'WASH', phases: ['WEIGHTING', 'PRE_WASHING', 'HEATING', 'WASHING'], isIn: washes },
    { name: 'RINSE', phases: ['RINSE', 'HOT_RINSE'], isIn: washes },
    { name: 'SPIN', phases: ['SPIN'], isIn: anyOn('spinSpeed') },
    { name: 'STEAM', phases: ['STEAM'], isIn: anyOn('steamLevel') },
    { name: 'DRY', phases: ['DRYING', 'HEAT_STROKE'], isIn: anyOn('dryLevel', 'dryTime', 'dryTimeMM') },
  ],
  phaseCodes: programPhases.washing,
  cells: ['temp', 'spinSpeed', 'dryLevel', 'dryTime', 'dryTimeMM', 'steamLevel', 'loadCapacity'],
  listedPrograms: 5,
};

/** The differences between the types' dashboards, apart from their phase tables. */
export const laundryKinds: Readonly<Record<LaundryType, LaundryKind>> = {
  WM: washer,
  WD: washer,
  TD: {
    stages: [
      { name: 'WARM_UP', phases: ['HEAT_STROKE'] },
      { name: 'DRY', phases: ['DRYING'] },
      { name: 'COOL', phases: ['COOLDOWN'] },
    ],
    phaseCodes: programPhases.drying,
    cells: ['dryLevel', 'dryTime', 'dryTimeMM', 'loadCapacity'],
    listedPrograms: 5,
  },
  DW: {
    stages: [
      { name: 'PREWASH', phases: ['PRE_WASHING'] },
      { name: 'WASH_DISHES', phases: ['HEATING', 'WASHING'] },
      { name: 'RINSE_DISHES', phases: ['RINSE', 'HOT_RINSE'] },
      { name: 'DRY', phases: ['STEAM', 'DRYING'] },
    ],
    phaseCodes: programPhases.washing,
    cells: ['temp', 'loadCapacity'],
    listedPrograms: 5,
  },
  NC: {
    stages: [
      { name: 'STEAM', phases: ['STEAM', 'WASHING'] },
      { name: 'REFRESH', phases: ['REFRESH'] },
      { name: 'DRY', phases: ['DRYING'] },
    ],
    phaseCodes: programPhases.washing,
    cells: [],
    listedPrograms: Infinity,
  },
};

export const toLaundryType = (type: string | undefined): LaundryType =>
  type === 'WD' || type === 'TD' || type === 'DW' || type === 'NC' ? type : 'WM';

export const laundryTypeOf = (appliance: Appliance | undefined) =>
  toLaundryType(unitInSight(appliance) || appliance?.applianceTypeName);

/** The stages of a program, and the index of the current one by `prPhase`; -1 if it's none of them. */
export function stagesOf(type: LaundryType, values: Values, prPhase = '') {
  const { stages, phaseCodes } = laundryKinds[type];
  const own = stages.filter(({ isIn }) => isIn?.(values) ?? true);
  const current = own.findIndex(({ phases }) => phases.some((phase) => phase === phaseCodes[prPhase]));
  return { names: own.map(({ name }) => name), current };
}
