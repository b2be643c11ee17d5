import type { AppState } from '@/app/core/AppState';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Position } from '@/platform/location/types';
import type { ApplianceConfiguration } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Notice } from '../model/Notice';
import { isGeolocalizedEndOfCycle } from '../model/NoticeType';
import { notificationsSlice } from '../state/notificationsSlice';
import { popupTypeOf } from './model/reminder';

/** By MAC address. */
export type Whereabouts = Readonly<
  Record<string, (Pick<ApplianceConfiguration, 'sections'> & Pick<Appliance, 'coords'>) | undefined>
>;

/** The appliance's place; undefined if it's unknown, or if the type has no reminders by place. */
export function placeOf(
  { macAddress = '' }: Pick<Notice, 'macAddress'>,
  configurations: Whereabouts,
): Position | undefined {
  const { sections, coords } = configurations[macAddress] ?? {};
  if (sections?.gps_end_of_cycle_notification || !coords) return undefined;
  return 'lat' in coords ? { latitude: coords.lat, longitude: coords.lng } : coords;
}

/** The section flags are by appliance type, the position is by appliance. */
export function whereaboutsOf(state: AppState, { macAddress = '' }: Pick<Notice, 'macAddress'>): Whereabouts {
  const { applianceTypeName = '', coords } = appliancesSlice.selectors.getAppliance(state, macAddress) ?? {};
  const { sections } = configSlice.selectors.getApplianceConfigurations(state)?.[applianceTypeName] ?? {};
  return { [macAddress]: { sections, coords } };
}

export const wishOf = (state: AppState, { macAddress = '', unit }: Notice) =>
  notificationsSlice.selectors.getSettingsOf(state, macAddress, unit)?.geoEndOfCycle;

/** Whether the person wants to know of this end at home, for a type of appliance that has such reminders. */
export const isWantedAtHome = (state: AppState, notice: Notice) =>
  !!popupTypeOf(notice) &&
  !!wishOf(state, notice) &&
  !whereaboutsOf(state, notice)[notice.macAddress ?? '']?.sections?.gps_end_of_cycle_notification;

/**
 * Whether a reminder can wait for home: for ends that have one, if it's also known where the appliance stands. A notice
 * that tells the energy used never waits.
 */
export const isGeolocalized = (state: AppState, notice: Notice) =>
  notice.kWh === undefined &&
  isGeolocalizedEndOfCycle(notice.type) &&
  isWantedAtHome(state, notice) &&
  !!placeOf(notice, whereaboutsOf(state, notice));
