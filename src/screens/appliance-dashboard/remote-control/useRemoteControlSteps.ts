/*
 * Gathers what getRemoteControlDisabledInfo needs about the active appliance from its record, the
 * store and its current phase, then returns the chosen steps.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { CookingSeriesVersion } from '@/appliances/model/series';
import { getSeriesVersion } from '@/appliances/model/seriesVersion';
import { isInTankPass } from '@/appliances/model/tankPass';
import { activeApplianceStatus, currentApplianceModel } from '@/appliances/state/activeAppliance';
import { getIsBrumafell } from '@/appliances/state/applianceFacts';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getRemoteControlDisabledInfo } from './model/getRemoteControlDisabledInfo';

/** The steps for the active appliance. `likeVersion` uses those of another series version. */
export function useRemoteControlSteps(likeVersion?: string) {
  const { applianceTypeName: type, series, seriesVersion, brand } = useApplianceRecord() ?? {};
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const attributes = useAppSelector((state) => currentApplianceModel(state)?.attributes);
  const phase = useAppSelector(activeApplianceStatus);
  const hasTankPass = useFromAppliance(isInTankPass);
  const isPaused = getAppliancePhase(phase, undefined, type).variantProgressBar === 'paused';
  // Ovens of the steam range are switched like those of another line.
  const ownVersion = useAppSelector(getIsBrumafell) && CookingSeriesVersion.ZT4_EVO;
  // The first version that is set wins: the caller's, the steam range's, the one read from the
  // attributes, then the record's. It takes || because ownVersion can be false, at which ?? would
  // stop.
  const version = likeVersion || ownVersion || getSeriesVersion(attributes) || seriesVersion;
  // An unknown appliance, or one without a record, gives an empty list, so callers can go through
  // the result without a check.
  return getRemoteControlDisabledInfo(type, series, version, brand, assets, isPaused, hasTankPass) ?? [];
}
