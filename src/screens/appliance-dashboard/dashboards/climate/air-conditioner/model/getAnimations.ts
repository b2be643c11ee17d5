import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import type { Assets } from '@/services/configuration/model/Configuration';

/**
 * The animations for a running commercial unit, from the cloud's list of assets. A missing animation has an empty URL.
 */
export function getAnimations(assets: Assets | undefined) {
  const at = (name: string) => ({
    uri: getAssetByKey(`ANIMAT.AIR_CONDITIONER.CAC.${name}`, assets)?.assetPath ?? '',
  });
  return { heat: at('HEAT_DRY_ORANGEPULSE'), cool: at('COOL_LIGHTBLUEPULSE'), dry: at('HEAT_DRY_REDPULSE') };
}
