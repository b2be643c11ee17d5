/*
 * Picks the title and description keys for the request to empty an appliance before a program,
 * from its type and, for dishwashers, whether the program is a limestone cycle.
 */
import { isDW, isTD } from '@/appliances/model/ApplianceType';

const texts = {
  washer: { title: 'WASHING_CMD&CTRL.EMPTY_BASKET.TITLE', description: 'WASHING_CMD&CTRL.EMPTY_BASKET.SUBTITLE' },
  dryer: { title: 'WASHING_CMD&CTRL.EMPTY_BASKET.TITLE_TD', description: 'WASHING_CMD&CTRL.EMPTY_BASKET.SUBTITLE_TD' },
  dishwasher: {
    title: 'DW_CMD&CTRL.MAINTENANCE.LAST_CHECKUP_EMPTY_DW_TITLE',
    description: 'DW_CMD&CTRL.MAINTENANCE.LAST_CHECKUP_EMPTY_DW_SUBTITLE',
  },
  limestone: {
    title: 'DW_CMD&CTRL.MAINTENANCE.MODAL_LIMESTONE_CYCLE_TITLE',
    description: 'DW_CMD&CTRL.MAINTENANCE.MODAL_LIMESTONE_CYCLE_SUBTITLE',
  },
};

/** The keys of what is said before a program that runs empty. */
export function emptyBasketTexts(type: string | undefined, isLimestone = false) {
  // `isLimestone` counts for dishwashers alone; a dryer with it still gets the dryer's texts.
  if (isDW(type)) return isLimestone ? texts.limestone : texts.dishwasher;
  // The washer's texts are also the fallback for a type that matches neither check.
  return isTD(type) ? texts.dryer : texts.washer;
}
