import { translate } from '@/app/core/translate';
import { diverterLevels } from '../../engine/model/labels/valueLabels';
import { OFF } from '../../engine/model/values';

export function getDiverterLevelLabel(value: string) {
  const labels: Readonly<Record<string, string | undefined>> = diverterLevels;
  return translate(labels[value] ?? '') || value;
}

/** A translation of a single space means "not available in this language"; the key is returned instead. */
function translateOrKey(key: string, variables?: Record<string, string | number>) {
  const text = translate(key, variables);
  return text === ' ' ? key : text;
}

export const isDoseKey = (key: string) => key === 'softenerPercent' || key === 'detergentPercent';

/** Some appliances still count the smallest dose as 40 per cent. */
const shownDose = (value: string | number) => (value === 40 ? 70 : value);

/** The label of one of an option's values. */
export function getItemValue(labelKey: string | undefined, key: string, value: string | number): string | undefined {
  if (key === 'diverterLevel') return getDiverterLevelLabel(String(value));
  if (!labelKey) return String(value) || undefined;
  return translateOrKey(labelKey, isDoseKey(key) ? { value: shownDose(value) } : undefined);
}

export function getDryingPageDescription(hasToggle: boolean, drying: string | null) {
  const state = hasToggle ? `TOGGLE_${drying === OFF ? 'OFF' : 'ON'}` : 'WITHOUT_TOGGLE';
  return translate(`WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_DRYING_PAGE.DRYING_DESCRIPTION_${state}`);
}
