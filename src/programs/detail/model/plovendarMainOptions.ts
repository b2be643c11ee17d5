/*
 * Picks the keys of the leading options by washing type, and for drying also by appliance type,
 * series and texture mode.
 */
import { isTD } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { isJV8, isSeriesKW } from '@/appliances/model/laundryTraits';

const washing = ['rinseIterations', 'mainWashTime', 'spinSpeed', 'temp'];

/** The options that stand first on a program's page, in their order. */
export function plovendarMainOptions(
  washingType: string | undefined,
  applianceType?: string,
  series?: string,
  isTextureMode = false,
): string[] {
  switch (washingType) {
    case WashingTypes.WASH_DRY:
    case WashingTypes.WASH_PLUS_DRY:
      return [...washing, 'stain', 'drying'];
    case WashingTypes.DRY:
      // Texture mode matters only past this check; anything else that dries gets drying alone.
      if (!isTD(applianceType) || !(isSeriesKW(series) || isJV8(series))) return ['drying'];
      return isTextureMode ? ['tempLevel', 'texture'] : ['drying', 'tempLevel', 'windSpeedLevel'];
    case WashingTypes.WASH:
      return [...washing, 'dirtyLevel', 'stain'];
    // An unknown or missing washing type gets both drying and stain.
    default:
      return [...washing, 'drying', 'stain'];
  }
}
