import { translate } from '@/app/core/translate';
import type { CabinetFunction } from '../../model/RefrigeratorStatus';

const ECO_TEMPERATURE: Record<CabinetFunction, string> = { fridge: '8', freezer: '-16' };

/** The texts on a mode's card. */
export function uprightModeTexts(name: string, cabinet: CabinetFunction) {
  const isFresherZone = name === 'QUICK_COOL' || name === 'SHOCK_FREEZE';
  const text = (part: string) =>
    translate(`REF_CMD&CTRL.MODE_SELECTION_UPRIGHT_${name}.${part}`, { temp: ECO_TEMPERATURE[cabinet] });
  return {
    title: text('TITLE'),
    description: text('DESCRIPTION'),
    detail: text('DETAIL'),
    isFresherZone,
    area: translate(`REF_CMD&CTRL.MODE_SELECTION_UPRIGHT.${isFresherZone ? 'FRESHER_ZONE' : 'ALL_CABINET'}`),
  };
}
