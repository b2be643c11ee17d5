import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import type { Assets } from '@/services/configuration/model/Configuration';

/** The animations that the cloud's catalogue has for air conditioners. One that it lacks has an empty address. */
export function getAnimations(assets: Assets | undefined) {
  const at = (...path: string[]) => ({
    uri: getAssetByKey(['ANIMAT', 'AIR_CONDITIONER', ...path].join('.'), assets)?.assetPath ?? '',
  });
  return {
    coldAir: at('COLD_AIR'),
    error: at('ERROR'),
    hotAir: at('HOT_AIR'),
    maintenance: at('MAINTENANCE'),
    purifying: at('PURIFYING'),
    schedule: at('SCHEDULE'),
    scheduleCabinet: at('CAC', 'SCHEDULE'),
    errorCabinet: at('CAC', 'ERROR'),
    heat: at('CAC', 'HEAT_DRY_ORANGEPULSE'),
    cool: at('CAC', 'COOL_LIGHTBLUEPULSE'),
    dry: at('CAC', 'HEAT_DRY_REDPULSE'),
  };
}
