import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';

/** A place to watch, such as a supermarket. */
export interface Place {
  place_id: string;
  name?: string;
  coordinate: { latitude: number; longitude: number };
}

/** The purpose of geofencing: one place, for the reminder at the end of a cycle, or a list of supermarkets. */
export const BackgroundConfig = { END_OF_CYCLE: 'endOfCycle', PROACTIVE_TEMPERATURE: 'proactiveTemperature' } as const;
export type BackgroundConfig = (typeof BackgroundConfig)[keyof typeof BackgroundConfig];

export const GeoFenceActionName = { OPEN_POPUP: 'OPEN_POPUP', SEND_COMMAND: 'SEND_COMMAND' } as const;
export type GeoFenceActionName = (typeof GeoFenceActionName)[keyof typeof GeoFenceActionName];

export interface GeoFenceOptions {
  /** The command that an arrival sends. */
  httpPayload?: Partial<SendCommandRequest>;
  /** Asks the person first. */
  enabledPushNotification: boolean;
  /** MAC address. */
  appliance?: string;
  /** The parts of the week in which an arrival counts, from Monday. Without them it always counts. */
  week?: readonly PartsOfDay[];
}

interface PartsOfDay {
  morning: boolean;
  evening: boolean;
}

const EVENING_HOUR = 14;

export function countsNow({ week }: Pick<GeoFenceOptions, 'week'>, now = new Date()): boolean {
  const today = week?.[(now.getDay() + 6) % 7];
  return !today || (now.getHours() < EVENING_HOUR ? today.morning : today.evening);
}

/** The notification that is shown on arrival. */
export interface GeoFenceNotification {
  channel: { channelId: string; channelName: string };
  message?: { title: string; message: string; userInfo?: Record<string, unknown> };
}

export interface GeoFenceServiceData {
  placesToMonitor?: readonly Place[];
  /** Where the person is. */
  lastGeoFence?: Place | null;
  options?: GeoFenceOptions;
}

/** What the app has to do on arrival, in the same form as a notification's action. */
export interface GeoFenceAction {
  type: 'REDUX_ACTION';
  actionName: GeoFenceActionName;
  macAddress: string | undefined;
  actionData: { payload: GeoFenceOptions['httpPayload'] };
}

export const geoFenceActionOf = ({
  httpPayload,
  enabledPushNotification,
  appliance,
}: GeoFenceOptions): GeoFenceAction => ({
  type: 'REDUX_ACTION',
  actionName: enabledPushNotification ? GeoFenceActionName.OPEN_POPUP : GeoFenceActionName.SEND_COMMAND,
  macAddress: httpPayload?.applianceMacAddress ?? appliance,
  actionData: { payload: httpPayload },
});

/** An arrival that is older than this is ignored: the question is pointless by then. */
export const WORTH_ASKING_MS = 30 * 60_000;

const RADIUS_M = 100;

export const fenceOf = ({ place_id: id, coordinate: { latitude: lat, longitude: lng } }: Place) => ({
  id,
  lat,
  lng,
  radius: RADIUS_M,
});

/** Metres. */
export const MAX_RADIUS_GEO_FENCE = 500;

export const isUserIntoGeoFence = (
  userLatitude: number,
  placeLatitude: number,
  userLongitude: number,
  placeLongitude: number,
  radius = MAX_RADIUS_GEO_FENCE,
) => haversineFormulaMeters(userLatitude, placeLatitude, userLongitude, placeLongitude) <= radius;
