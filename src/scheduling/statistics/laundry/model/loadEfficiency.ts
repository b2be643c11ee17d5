import { twoDigits } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { isLC } from '@/appliances/model/ApplianceType';
import type { Appliance } from '@/appliances/model/Appliance';
import { remapProgramTitleLc } from '@/programs/model/remapProgramTitleLc';
import type { DryerLoad } from '@/services/model/records/statistics';
import type { LegendItem } from '../../model/LegendItem';

type Machine = Pick<Appliance, 'applianceTypeName'> | undefined;

/** Whether the dryer was well filled, or should take more or less next time. */
export const Load = { GOOD: 'good', MORE: 'more', LESS: 'less' } as const;
export type Load = (typeof Load)[keyof typeof Load];

export const demoLoad = { currentDefault: 95, currentActual: 90, hoursDefault: '1h35m', hoursActual: '1h30m' };

export const mapProgramName = (programName: string, appliance: Machine) =>
  translate(isLC(appliance?.applianceTypeName) ? remapProgramTitleLc(programName) : programName);

/** The smallest scale for these minutes. Its lines are ordered from top to bottom; every second one has a label. */
export function getGraphInfo(minutes: number) {
  const maxActual = [150, 225].find((most) => minutes <= most) ?? 300;
  const graphLines = Array.from({ length: 11 }, (_, line) => {
    const at = (maxActual * (10 - line)) / 10;
    return line % 2 === 0 ? `${Math.floor(at / 60)}h ${twoDigits(at % 60)}m` : '';
  });
  return { maxActual, graphLines };
}

/** Both durations in per cent of the scale. */
export function getLoadEfficiencyProps(
  appliance: Machine,
  isDemo: boolean,
  scale: { maxActual: number },
  load: DryerLoad | undefined,
) {
  const { currentDefault = 0, currentActual = 0, hoursDefault, hoursActual } = (isDemo ? demoLoad : load) ?? {};
  const title =
    isDemo || !load?.programName ? translate('PROGRAMS.TD.DELICATES') : mapProgramName(load.programName, appliance);
  const ofScale = (minutes: number) => (minutes * 100) / scale.maxActual || 0;
  return {
    lastCycleTitle: title,
    currentDefault: ofScale(currentDefault),
    currentActual: ofScale(currentActual),
    hoursDefault,
    hoursActual,
  };
}

export const getLoadEfficiencyLegenda = ({ hoursDefault, hoursActual }: DryerLoad) =>
  [
    { label: 'TD.STATISTICS.DEFAULT_DURATION', value: hoursDefault, color: 'orange-300' },
    { label: 'TD.STATISTICS.ACTUAL_DURATION', value: hoursActual, color: 'orange-200' },
  ] as const satisfies LegendItem[];

/** A dryer stops when the laundry is dry, so a much shorter duration than planned means a small load. */
export function judgeLoad({ currentDefault = 0, currentActual = 0 }: DryerLoad): Load {
  if (currentActual < 0.8 * currentDefault) return Load.MORE;
  return currentActual > 1.1 * currentDefault ? Load.LESS : Load.GOOD;
}
