/*
 * Builds the texts of a mode's card from translation keys that contain the mode's command type,
 * and tells which zone the mode works on.
 */
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { CabinetFunction } from '../../model/RefrigeratorStatus';
import type { ModeEntry } from '../../model/zoneModes';

/**
 * Fills the temp placeholder: '8' for a fridge, '-16' for a freezer. It is passed with each of the
 * mode's own texts.
 */
const ECO_TEMPERATURE: Record<CabinetFunction, string> = { fridge: '8', freezer: '-16' };

/** The texts on a mode's card. A mode that the app doesn't know only has its name. */
export function uprightModeTexts({ commandType: name, title }: ModeEntry, cabinet: CabinetFunction) {
  const isFresherZone = name === 'QUICK_COOL' || name === 'SHOCK_FREEZE';
  // QUICK_COOL with TITLE gives REF_CMD&CTRL.MODE_SELECTION_UPRIGHT_QUICK_COOL.TITLE.
  const keyOf = (part: string) => `REF_CMD&CTRL.MODE_SELECTION_UPRIGHT_${name}.${part}`;
  const text = (part: string) => translate(keyOf(part), { temp: ECO_TEMPERATURE[cabinet] });
  // The title's key stands for the whole set, so a mode with a translated title needs its
  // description and detail too.
  const isKnown = checkTranslationAccuracy(keyOf('TITLE'));
  return {
    title: isKnown ? text('TITLE') : title,
    description: isKnown ? text('DESCRIPTION') : '',
    detail: isKnown ? text(name === 'ECO_MODE' && cabinet === 'fridge' ? 'DETAIL_FRIDGE' : 'DETAIL') : '',
    isFresherZone,
    area: translate(`REF_CMD&CTRL.MODE_SELECTION_UPRIGHT.${isFresherZone ? 'FRESHER_ZONE' : 'ALL_CABINET'}`),
  };
}
