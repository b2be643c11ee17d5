/*
 * Gives the translated title of a washing type; a dishwasher gets its own title whatever the type.
 */
import { translate } from '@/app/core/translate';
import { isDW } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';

/**
 * The record type demands a title for each washing type. Several share one: both drying types, and
 * the three that wash and dry.
 */
const titles: Record<WashingTypes, string> = {
  [WashingTypes.WASH]: 'PROGRAM_LIST.WASHING_TYPE.WASH',
  [WashingTypes.DRY]: 'PROGRAM_LIST.WASHING_TYPE.DRY',
  [WashingTypes.SD]: 'PROGRAM_LIST.WASHING_TYPE.DRY',
  [WashingTypes.WASH_DRY]: 'PROGRAM_LIST.WASHING_TYPE.WASH_AND_DRY',
  [WashingTypes.WASH_PLUS_DRY]: 'PROGRAM_LIST.WASHING_TYPE.WASH_AND_DRY',
  [WashingTypes.WASH_PLUS_DRY_PLUS_STEAM]: 'PROGRAM_LIST.WASHING_TYPE.WASH_AND_DRY',
};

/** Some languages have another word for washing dishes. */
export const washingTypeTitle = (washingType: WashingTypes, applianceType?: string) =>
  translate(isDW(applianceType) ? 'LAUNDRY.STAGE.WASH_DISHES' : titles[washingType]);
