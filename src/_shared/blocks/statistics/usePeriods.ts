import { useState } from 'react';
import { isoDay } from '@/app/core/dates';
import { useNow } from '@/app/core/useNow';
import { periodOf, type Period, type PeriodUnit } from './model/periods';

export interface Periods {
  units: readonly PeriodUnit[];
  /** The one that is shown. Ask the cloud whenever its `from` or `to` changes. */
  period: Period;
  chooseUnit: (unit: PeriodUnit) => void;
  move: (steps: number) => void;
}

interface Options {
  /** Else the first of the units. */
  initialUnit?: PeriodUnit;
  /** Where the cloud counts weeks from a fixed day, whatever the language. */
  weekStart?: number;
}

/** The period that a person looks at. Each unit remembers how far back they went, and none goes beyond today. */
export function usePeriods(units: readonly [PeriodUnit, ...PeriodUnit[]], options: Options = {}): Periods {
  const [unit, chooseUnit] = useState(options.initialUnit ?? units[0]);
  const [offsets, setOffsets] = useState<Partial<Record<PeriodUnit, number>>>({});
  const today = useNow(isoDay);
  return {
    units,
    period: periodOf(unit, offsets[unit] ?? 0, today, options.weekStart),
    chooseUnit,
    move: (steps) => setOffsets((known) => ({ ...known, [unit]: Math.min(0, (known[unit] ?? 0) + steps) })),
  };
}
