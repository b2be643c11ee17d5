/*
 * Works out the text in the cell of a program option: `treskValueLabel` picks the values to show,
 * asks `ownLabel` for a special wording and otherwise takes the plain value, then adds a unit.
 * Drying has its own path through `dryingLabel`, because its text may come from a level, from
 * minutes or from a coded time. An undefined result means that there is nothing to show.
 */
import { translate } from '@/app/core/translate';
import { isTD } from '@/appliances/model/ApplianceType';
import { isKW63, isTD4k1 } from '@/appliances/model/laundryTraits';
import { ownValueOf } from '../definitions';
import {
  dryTimeValueMapping,
  tempLevelKW63RefreshProValueMapping,
  tempLevelTDValueMapping,
} from '../labels/valueLabels';
import type { Values } from '../ProgramCommand';
import { firstGiven, textsOf } from '../values';
import { BY_TIME } from './drying';
import type { TreskCycle } from './payloadRules';

interface Shown extends TreskCycle {
  /** The command's parameters. Where it has none, the program's fixed values are shown. */
  parameters: Values | undefined;
  dryOn: boolean;
  /**
   * Counts only together with a KW63 series, where it selects the other table of temperature
   * names.
   */
  isEStrovaPro?: boolean;
}

/** A time in minutes, or the number of a level. */
function dryingLabel({ appliance: { applianceTypeName: type, series } }: Shown, values: Values) {
  const { dryLevel, dryTime, dryTimeMM } = values;
  const hasNoLevel = dryLevel === '0' || (isTD4k1(type, series) && dryLevel === BY_TIME);
  // Minutes win for a dryer without a level, or where the level says "none" and a time is set:
  // level "0" with `dryTimeMM` "90" gives "90 min".
  if ((isTD(type) && !dryLevel) || (hasNoLevel && Number(dryTimeMM) > 0)) return dryTimeMM && `${dryTimeMM}\u00A0min`;
  // Level "0" beside a positive `dryTime` gives no text here; level "3" is shown as "3".
  if (Number(dryLevel) < 10) return Number(dryLevel) === 0 && Number(dryTime) > 0 ? undefined : dryLevel;
  return !dryLevel && dryTime ? firstGiven(dryTimeValueMapping[dryTime]) : undefined;
}

function ownLabel(shown: Shown, key: string, values: Values) {
  if (key === 'drying') return shown.dryOn ? dryingLabel(shown, values) : undefined;
  if (key === 'windSpeedLevel') return values[key];
  if (key === 'tempLevel') {
    const isRefresh = shown.isEStrovaPro && isKW63(shown.appliance.series);
    const label = (isRefresh ? tempLevelKW63RefreshProValueMapping : tempLevelTDValueMapping)[`${key}-${values[key]}`];
    // Only the first word of the translation is kept.
    return label && translate(label).split(' ')[0];
  }
  const definition = (key === 'rinseIterations' || key === 'mainWashTime') && shown.program.parameters[key];
  // Steps in only where the values lack the key; a value that is present is left to the caller's
  // fallback.
  return definition && !values[key] ? firstGiven(definition.defaultValue, ownValueOf(definition)) : undefined;
}

const suffixes: Readonly<Record<string, string | undefined>> = {
  temp: '°',
  // A getter, so the translation is looked up at each use and not when the module loads.
  get spinSpeed() {
    return `\u00A0${translate('WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.RPM')}`;
  },
};

/** The text in the cell of a main option. */
export function treskValueLabel(shown: Shown, key: string): string | undefined {
  const given = textsOf(shown.parameters);
  const fixed = Object.entries(shown.program.parameters).map(([name, definition]) => [name, definition?.fixedValue]);
  // All or nothing: a single given parameter is enough for the fixed values to be ignored.
  const values: Values = Object.keys(given).length > 0 ? given : textsOf(Object.fromEntries(fixed));
  const label = ownLabel(shown, key, values) ?? values[key];
  return label && `${label}${suffixes[key] ?? ''}`;
}
