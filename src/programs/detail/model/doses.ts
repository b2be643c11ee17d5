import { numberOf } from '@/app/core/units';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { SET_ASIDE } from '../../engine/model/options/multiTank';
import type { CommandValues } from '../../engine/model/ProgramCommand';
import { firstGiven, isOn } from '../../engine/model/values';

/** In degrees: liquid detergent is dosed up to the one, powder from the other on. */
const MinimumDetergentTemperature = { LIQUID: 60, POWDER: 40 } as const;

export const FULL_DOSE = 4;

interface Dose {
  kind: 'LIQUID' | 'POWDER';
  /** Up to `FULL_DOSE`. */
  score: number;
  suitsTemperature: boolean;
}

const dosesItself = ([key, value]: [string, string | undefined]) =>
  (key === 'autoDetergentStatus' || key === 'detergentPercent' || isAutodoseMultiTankParam(key)) &&
  isOn(value) &&
  value !== SET_ASIDE;

/** How much detergent to put in by hand. A program that names one kind only means it at any temperature. */
export function suggestedDoses({ parameters, ancillaryParameters }: CommandValues): Dose[] {
  if (Object.entries(parameters).some(dosesItself)) return [];
  const liquid = numberOf(firstGiven(ancillaryParameters.liquidDetergentDose));
  const powder = numberOf(firstGiven(ancillaryParameters.powderDetergentDose));
  const temperature = numberOf(parameters.temp) ?? 0;
  const kinds = [
    ['LIQUID', liquid, powder === undefined || temperature <= MinimumDetergentTemperature.LIQUID],
    ['POWDER', powder, liquid === undefined || temperature >= MinimumDetergentTemperature.POWDER],
  ] as const;
  return kinds.flatMap(([kind, score, suitsTemperature]) =>
    score === undefined ? [] : [{ kind, score, suitsTemperature }],
  );
}

/** What the row tells of them: liquid only where it suits. */
export const listedDoses = (doses: readonly Dose[]) =>
  doses.filter(({ kind, suitsTemperature }) => suitsTemperature || kind === 'POWDER');
