/*
 * Turns the response's names for weeks, months and seasons into display text; other steps keep the
 * name as it is.
 */
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { Step } from '@/services/model/records/statistics';
import { stepName } from '@/services/model/statisticsSteps';

/**
 * One sample date per month: the one that `stepName` gives the same name tells which month is
 * meant.
 */
const months = Array.from({ length: 12 }, (_, month) => new Date(2024, month, 15));

const labels: Partial<Record<Step, (name: string) => string>> = {
  week: (week) => translate('AC.STATISTICS.WEEK_NUMBER', { week }),
  month: (name) =>
    dateText(
      months.find((month) => stepName('month', month) === name),
      { month: 'short' },
    ),
  season: (name) => translate(`AC.STATISTICS.SEASON.${name.toUpperCase()}`),
};

/** Translates a bar's name from the response. */
export const barLabel = (step: Step, name: string) => labels[step]?.(name) ?? name;
