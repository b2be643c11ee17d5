import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import type { Recipe } from '@/services/model/records/Recipe';

/** "45m · Easy" */
export const effortOf = ({ duration, difficulty }: Recipe) =>
  [duration && hoursAndMinutes(duration), difficulty && translate(difficulty)].filter(Boolean).join(' · ');
