/*
 * Prepares everything a geofence needs ahead of time: a complete command request, the places to
 * watch and the parts of the week in which they count. The function only computes and stores
 * nothing. The result holds the settings as they are at the time of the call, so a change to the
 * places, days or mode needs a new call.
 */
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { GeoFenceServiceData } from '@/session/geofence/model/geofence';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { CommandName, requestOf } from '@/appliances/model/CommandPayload';
import type { ShoppingDay, SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { getRefPayload } from '../getRefPayload';
import { partsOfWeek } from './model/shoppingDays';

interface Shopping {
  activeAppliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
  applianceCommands: ApplianceCommands | undefined;
  applianceOptions: Record<string, string> | null | undefined;
  isProactiveTempAuto: boolean;
  superMarkets: readonly SuperMarketPlace[] | null | undefined;
  shoppingDays?: readonly ShoppingDay[];
}

/**
 * The data for the geofences: when the person arrives at these supermarkets, the fridge's modes are switched off and
 * it's set to its lowest temperature.
 */
export function getTemperatureCommandPayload(shopping: Shopping): GeoFenceServiceData {
  const { activeAppliance, applianceCommands, applianceOptions, isProactiveTempAuto, superMarkets } = shopping;
  const { shoppingDays = [] } = shopping;
  // Without loaded commands both values are undefined, and the temperature below falls back to its
  // default.
  const { parameters, ancillaryParameters } = applianceCommands?.settings?.setParameters ?? {};
  // The minimum is turned into text before the fallback is applied, so a minimum of 0 gives '0'
  // and is kept. A missing minimum gives an empty text and therefore '1'.
  const command = getRefPayload(activeAppliance, CommandName.setParameters, applianceOptions, ancillaryParameters, {
    holidayMode: '0',
    intelligenceMode: '0',
    quickModeZ1: '0',
    tempSelZ1: String(parameters?.tempSelZ1?.minimumValue ?? '') || '1',
  });
  // Notifications are the opposite of the automatic mode: they're enabled exactly when
  // isProactiveTempAuto is false. Missing supermarkets become an empty list, so nothing is
  // monitored.
  return {
    options: {
      httpPayload: { ...requestOf(command), originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD },
      enabledPushNotification: !isProactiveTempAuto,
      appliance: activeAppliance.macAddress,
      week: partsOfWeek(shoppingDays),
    },
    placesToMonitor: superMarkets ?? [],
    lastGeoFence: null,
  };
}
