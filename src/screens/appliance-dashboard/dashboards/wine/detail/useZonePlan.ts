import { useAppSelector } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import { getIsMonoZone, getIsWCWithConnectivity } from '../state/wineSelectors';
import { useWinePrograms, useZone } from '../zones/useZone';
import type { BottleDraft } from './model/bottleDraft';
import { climateFor, hasClimate, sectionOf, type Climate } from './model/climate';
import { getZoneSuggestion, suggest } from './model/getZoneSuggestion';

export interface ZonePlan {
  /** 1 is the upper zone, 2 the lower one. */
  zone: number;
  /**
   * The climate for the wine: the zone's own if that suits it, or the recommended one. Undefined if the cellar has no
   * matching program, or if no climate is needed.
   */
  climate: Climate | undefined;
  /** Whether the zone has to be set for it. */
  isNews: boolean;
  /** The text key of why this zone is suggested. */
  reason: string;
}

/**
 * The zone for a wine. For a new wine a zone and a program are suggested. Undefined for a list without an appliance.
 */
export function useZonePlan(draft: BottleDraft, isAdding: boolean): ZonePlan | undefined {
  const isConnected = useAppSelector(getIsWCWithConnectivity);
  const isMonoZone = useAppSelector(getIsMonoZone);
  const proposed = climateFor(draft.type, useWinePrograms());
  const climate = draft.climate ?? (isAdding ? proposed : undefined);
  const byTemperature = useFromAppliance((cellar) =>
    getZoneSuggestion(cellar, { temperature: numberOf(climate?.celsius) }),
  );
  const zones = { UPPER_ZONE: useZone('UPPER_ZONE'), LOWER_ZONE: useZone('LOWER_ZONE') };
  const unit = useTemperatureUnit();
  if (!isConnected) return undefined;

  const isSetIn = (zone: number) => {
    const { program, target: celsius = '' } = zones[sectionOf(zone)];
    return !!climate && hasClimate({ zone: { program, celsius }, wanted: climate, isSelected: !!draft.climate, unit });
  };
  // Setting one zone for the wine would change it for its other wines, though the other zone suits it already.
  const other = byTemperature.suggestion === 1 ? 2 : 1;
  const isOtherBetter = isSetIn(other) && !isSetIn(byTemperature.suggestion);
  const { suggestion, suggestionText } = isOtherBetter ? suggest(other) : byTemperature;
  const zone = draft.zone ?? (isMonoZone ? 1 : suggestion);
  const isSet = isSetIn(zone);
  return {
    zone,
    climate: climate && isSet ? { ...climate, celsius: zones[sectionOf(zone)].target ?? '' } : climate,
    isNews: !!climate && !isSet,
    reason: isMonoZone || zone !== suggestion ? '' : suggestionText,
  };
}
