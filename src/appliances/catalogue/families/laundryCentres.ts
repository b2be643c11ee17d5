/*
 * Makes a washer and a dryer into one appliance by reusing a model of each. Program parameters and
 * status pairs get the prefix WM or TD, which keeps apart names that both units use.
 */
import type { LaundryUnit } from '../../model/laundryUnits';
import { modelsOf } from '../Model';
import { eachProgram, type Programs } from '../programTable';
import { READY_FOR_PROGRAM } from '../restingStatuses';
import { dryers } from './dryers';
import { washingMachines } from './washers';

/** The two units share one dictionary and one status: each puts its name before its parameters. */
const programsOfUnit = (unit: LaundryUnit, programs: Programs) =>
  eachProgram(programs, ({ parameters = {}, ...program }) => ({
    ...program,
    parameters: Object.fromEntries(Object.entries(parameters).map(([name, value]) => [`${unit}${name}`, value])),
  }));

/**
 * Prefixes each run of characters without spaces: a=1 b=2 becomes WMa=1 WMb=2. The g flag is
 * required, since replaceAll throws without it.
 */
const statusOfUnit = (unit: LaundryUnit) => READY_FOR_PROGRAM.replaceAll(/\S+/g, `${unit}$&`);

const [washer, dryer] = [washingMachines.vokra317, dryers.kw5];

export const laundryCentres = modelsOf(
  'LC',
  {
    brand: 'tresk',
    // Both units are given the laundry centre's attributes, not their own. If both had a program
    // of the same name, the dryer's would replace the washer's.
    programs: (attributes) => ({
      ...programsOfUnit('WM', washer.programs(attributes)),
      ...programsOfUnit('TD', dryer.programs(attributes)),
    }),
    options: washer.options,
    settings: washer.settings,
    status: `${statusOfUnit('WM')} ${statusOfUnit('TD')}`,
  },
  { lc: ['TLC 1210', { series: 'lc' }] },
);
