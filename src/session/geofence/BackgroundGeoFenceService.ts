/*
 * Watches geofences of two kinds, a single place and a list, and turns an arrival into an action
 * for the app. Starting a kind checks the permission, fills the fields and the storage, subscribes
 * to events and then hands the stored places to the system. An event goes through `answer` to
 * `onReceiveEvent` or, for a kind that this run hasn't resumed, to the handling from storage. An
 * accepted arrival is emitted and may show a notification. Subscribe to `emitterEvent$` before
 * starting, since a Subject doesn't replay earlier values.
 */
import { Subject } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { appState } from '@/platform/app-state/appState';
import { geofencing } from '@/platform/geofence/geofencing';
import type { GeofenceEvent } from '@/platform/geofence/types';
import { location } from '@/platform/location/location';
import type { Position } from '@/platform/location/types';
import type { LocalNotification } from '@/platform/notifications/types';
import { permissions } from '@/platform/permissions/permissions';
import { arrivalWhileClosed, takeWaitingArrival } from './arrivalWhileClosed';
import {
  forgetWatchedPlaces,
  getLocalStorageData,
  keptWatches,
  saveLastGeoFence,
  saveNotification,
  saveOptionsInLocalStorage,
  savePlaces,
} from './geofenceStorage';
import {
  BackgroundConfig,
  countsNow,
  fenceOf,
  geoFenceActionOf,
  type GeoFenceAction,
  type GeoFenceNotification,
  type GeoFenceOptions,
  type GeoFenceServiceData,
  type Place,
} from './model/geofence';

const { END_OF_CYCLE, PROACTIVE_TEMPERATURE } = BackgroundConfig;

/**
 * Geofencing while the app is in the background: emits when the person arrives at a watched place. It stops at the end
 * of the session; after a restart it's resumed from the stored data.
 */
export class BackgroundGeoFenceService extends Service {
  /** What the app has to do after an arrival. */
  readonly emitterEvent$ = new Subject<GeoFenceAction>();
  /**
   * Holds at most one unsubscribe function per kind, so its size tells how many kinds this run has
   * started. `answer` relies on that.
   */
  private readonly listeners = new Map<BackgroundConfig, () => void>();
  private readonly options = new Map<BackgroundConfig, GeoFenceOptions>();
  private readonly messages = new Map<BackgroundConfig, LocalNotification | undefined>();
  private placesToMonitor: readonly Place[] = [];
  private singlePlaceToMonitor?: Place;
  /** The place where the person is. */
  private geoFenceQueue?: Place;

  static checkBackgroundLocationPermission = () => permissions.check('backgroundLocation');

  static async isServiceRunning(): Promise<boolean> {
    try {
      const status = await BackgroundGeoFenceService.checkBackgroundLocationPermission();
      return status === 'granted' && (await geofencing.isRunning()) && (await location.isEnabled());
    } catch (error) {
      logger.warn('[BackgroundGeofenceService] Error: ', error);
      // A failed check counts as not running, so the caller gets false instead of a rejection.
      return false;
    }
  }

  static getLocalStorageData = getLocalStorageData;

  /** Starts geofencing with the given data. Members that are missing keep their former values. */
  async startService(
    notification: GeoFenceNotification,
    { options, placesToMonitor, lastGeoFence }: GeoFenceServiceData,
    configuration: BackgroundConfig = PROACTIVE_TEMPERATURE,
  ) {
    logger.log('[GeoFence Service] service data', { places: placesToMonitor?.length });
    if (!(await this.mayWatch())) return;
    // An empty list isn't a missing one: it replaces the former places. A `lastGeoFence` of null,
    // however, leaves the former place as it is.
    if (options) this.setServiceOptions(options, configuration);
    if (placesToMonitor) this.setPlacesToMonitor(placesToMonitor);
    if (lastGeoFence) this.setGeoFenceQueue(lastGeoFence);
    await this.startNotificationService(notification, configuration);
    // Comes last, because events can arrive as soon as it subscribes, and they need the options,
    // places and message set above.
    await this.startMonitoringGeoFence(configuration);
  }

  /** Adds one more place, until the person arrives there. */
  async addGeoFenceMonitoring(
    place_id: string,
    { coords: coordinate }: { coords: Position },
    notification: GeoFenceNotification,
    configuration: BackgroundConfig = END_OF_CYCLE,
  ) {
    logger.log('[GeoFence Service] addGeoFenceMonitoring');
    if (!(await this.mayWatch())) return;
    // There is room for one such place, so a second call replaces the first. Options aren't passed
    // here: unless `setServiceOptions` has set them for this configuration, an arrival emits
    // SEND_COMMAND without a payload and shows no notification.
    this.setSinglePlace({ place_id, coordinate });
    await this.startNotificationService(notification, configuration);
    await this.startMonitoringGeoFence(configuration);
  }

  /**
   * Ends both kinds. The single place is deleted from memory and storage, but the stored list and
   * its options remain, so `startService` can resume them.
   */
  async stopService() {
    this.removeAllListeners();
    if (this.singlePlaceToMonitor) this.setSinglePlace(undefined);
    await geofencing.watch([]);
  }

  /** Stops watching the list of places, and deletes it. The single place is kept. */
  async forgetPlaces() {
    this.listeners.get(PROACTIVE_TEMPERATURE)?.();
    // The entry has to go too, not just the subscription, or `answer` would still count this kind
    // as started.
    this.listeners.delete(PROACTIVE_TEMPERATURE);
    this.options.delete(PROACTIVE_TEMPERATURE);
    this.placesToMonitor = [];
    this.geoFenceQueue = undefined;
    if (await forgetWatchedPlaces()) await this.watchPlaces();
  }

  /**
   * The field serves arrivals in this run, the stored copy a restart and arrivals while the app is
   * closed. The two setters below follow the same pattern.
   */
  setServiceOptions(options: GeoFenceOptions, configuration: BackgroundConfig) {
    this.options.set(configuration, options);
    saveOptionsInLocalStorage(options, configuration);
  }
  setPlacesToMonitor(places: readonly Place[]) {
    this.placesToMonitor = places;
    savePlaces(places, PROACTIVE_TEMPERATURE);
  }
  setGeoFenceQueue(place: Place | undefined) {
    this.geoFenceQueue = place;
    saveLastGeoFence(place);
  }
  freeGeoFenceQueue = () => this.setGeoFenceQueue(undefined);

  /**
   * With no options set, the result is SEND_COMMAND with neither a payload nor a MAC address.
   */
  getGeoFenceAction = (configuration: BackgroundConfig = PROACTIVE_TEMPERATURE) =>
    geoFenceActionOf(this.options.get(configuration) ?? { enabledPushNotification: false });

  async onReceiveEvent(
    ids: string | readonly string[],
    event: GeofenceEvent['event'],
    configuration: BackgroundConfig = PROACTIVE_TEMPERATURE,
  ) {
    logger.log('[BackgroundGeofenceService] Received event', event);
    const id = typeof ids === 'string' ? ids : ids[0];
    if (configuration === END_OF_CYCLE) return this.endSinglePlace(id, event);
    const isMonitored = ({ place_id }: Place) => this.placesToMonitor.some((place) => place.place_id === place_id);
    // A remembered place that has left the list is dropped first, so that it can't block a later
    // arrival if it's added again.
    if (this.geoFenceQueue && !isMonitored(this.geoFenceQueue)) this.freeGeoFenceQueue();
    const place = this.placesToMonitor.find(({ place_id }) => place_id === id);
    // Repeated reports count once: enter A, enter A is one arrival, and only after exit A does A
    // count again. If B is entered before A is left, B is remembered, and the late exit of A
    // changes nothing.
    const wasThere = !!place && this.isInGeoFenceQueue(place.place_id);
    if (place && event === 'enter' && !wasThere) {
      // Remembered before `arrive` checks the week, so an entry outside the chosen hours is used
      // up as well: staying there until the hours begin triggers nothing.
      this.setGeoFenceQueue(place);
      this.arrive(PROACTIVE_TEMPERATURE);
    } else if (event === 'exit' && wasThere) this.freeGeoFenceQueue();
    this.logTaskManager();
  }

  /** Shows the notification only while the app is in the background, and only if the person is to be asked. */
  sendPushLocalNotification(configuration: BackgroundConfig = PROACTIVE_TEMPERATURE) {
    const isWanted = this.options.get(configuration)?.enabledPushNotification && !appState.isActive();
    const message = this.messages.get(configuration);
    if (isWanted && message) void PushLocalNotificationService.getInstance().sendPushLocalNotification(message);
  }

  isInGeoFenceQueue = (id: string) => this.geoFenceQueue?.place_id === id;

  removeAllListeners() {
    for (const leave of this.listeners.values()) leave();
    this.listeners.clear();
  }

  protected override onDestroy() {
    // Completed first, so nothing is emitted any more while the service stops. Stopping is
    // asynchronous and isn't awaited here, so its failure is caught and logged.
    this.emitterEvent$.complete();
    this.stopService().catch((error: unknown) => logger.warn('[GeoFence Service] could not stop', error));
  }

  /**
   * Not a mere check: with any status but `granted` it stops both kinds before it returns false.
   */
  private async mayWatch(): Promise<boolean> {
    const status = await BackgroundGeoFenceService.checkBackgroundLocationPermission();
    logger.log(`[GeoFence Service] location permissions check result ${status}`);
    if (status === 'granted') return true;
    logger.log('[GeoFence Service] stop');
    await this.stopService();
    return false;
  }

  private setSinglePlace(place: Place | undefined) {
    this.singlePlaceToMonitor = place;
    savePlaces(place ? [place] : [], END_OF_CYCLE);
  }

  private startNotificationService({ channel, message }: GeoFenceNotification, configuration: BackgroundConfig) {
    saveNotification({ channel, message }, configuration);
    this.messages.set(configuration, message);
    return PushLocalNotificationService.getInstance().startService(channel);
  }

  private async startMonitoringGeoFence(configuration: BackgroundConfig) {
    // Starting a kind again replaces its subscription. Otherwise each event would be handled
    // twice.
    this.listeners.get(configuration)?.();
    this.listeners.set(
      configuration,
      geofencing.subscribe((event) => {
        this.answer(event, configuration).catch((error: unknown) => logger.warn('[GeoFence Service]', error));
      }),
    );
    await this.watchPlaces();
    // A question left from an arrival while the app was closed is emitted directly, since the week
    // was checked at that time. It must be under 30 minutes old: after 20 minutes it's emitted,
    // after 30 it's dropped.
    if (await takeWaitingArrival(configuration)) this.emitterEvent$.next(this.getGeoFenceAction(configuration));
  }

  /** What an earlier run of the app has begun to watch, and this one hasn't resumed yet, is answered as it was stored. */
  private async answer(event: GeofenceEvent, configuration: BackgroundConfig) {
    const places = configuration === END_OF_CYCLE ? [this.singlePlaceToMonitor] : this.placesToMonitor;
    const isOwn = places.some((place) => place?.place_id === event.ids[0]);
    // Each started kind gets the event. With both started, a foreign place belongs to the other
    // listener, and `onReceiveEvent` finds no match for it. With only one started, say the home, a
    // supermarket's event is answered from storage instead.
    return isOwn || this.listeners.size > 1
      ? this.onReceiveEvent(event.ids, event.event, configuration)
      : arrivalWhileClosed(event);
  }

  /**
   * The system only knows the last list, so that has to contain the places of both kinds. An iPhone watches the first
   * twenty of it, so the home comes before the supermarkets.
   */
  private async watchPlaces() {
    // Reads the storage rather than the fields, so places that this run hasn't resumed stay
    // watched. The order of the kinds here is the order of the list: with a home and 25
    // supermarkets, an iPhone watches the home and the first 19.
    const kept = await Promise.all([END_OF_CYCLE, PROACTIVE_TEMPERATURE].map((kind) => keptWatches[kind].places.get()));
    const places = kept.flatMap((list) => list ?? []);
    logger.log('addGeofence', places.length);
    await geofencing.watch(places.map(fenceOf));
  }

  private async endSinglePlace(id: string | undefined, event: GeofenceEvent['event']) {
    if (event !== 'enter' || id !== this.singlePlaceToMonitor?.place_id) return;
    // Cleared before the arrival is announced, so a repeated report of the same place no longer
    // matches. The system's list is renewed afterwards.
    this.setSinglePlace(undefined);
    this.arrive(END_OF_CYCLE);
    await this.watchPlaces();
  }

  private arrive(configuration: BackgroundConfig) {
    // Without options or a week the arrival counts. Otherwise the week starts on Monday: Sunday is
    // day 0, and (0 + 6) % 7 gives index 6. At 13:59 the morning flag decides, from 14:00 the
    // evening flag.
    if (!countsNow(this.options.get(configuration) ?? {})) return;
    this.emitterEvent$.next(this.getGeoFenceAction(configuration));
    this.sendPushLocalNotification(configuration);
  }

  /** The log can leave the phone, so it never contains the location. */
  private logTaskManager() {
    logger.log(`[GeoFence Service] ${this.geoFenceQueue ? 'Entered' : 'Exit'}`);
  }
}
