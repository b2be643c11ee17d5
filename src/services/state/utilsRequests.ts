import { createAction } from '@reduxjs/toolkit';
import type { ServiceName } from '../model/storedFile';
import type { LaunchLink } from '../model/utilsRecords';

export const UTILS_STATE_KEY = 'utils';

const request = <Payload = void>(type: string) => createAction<Payload>(`${UTILS_STATE_KEY}/${type}`);

/** Actions that only trigger a request. Their epics are in `session/utils`. */
export const utilsRequests = {
  /** Starts monitoring the phone's network. */
  checkInternet4g: request('CHECK_INTERNET_4G'),
  /**
   * Starts checking whether the internet can be reached. `stopInternetCheck` pauses it until the home is shown again.
   */
  startInternetConnectionCheck: request('CHECK_INTERNET_CONNECTION'),
  stopInternetCheck: request('STOP_INTERNET_CHECK'),

  openSettings: request('OPEN_APP_SETTINGS'),
  openLocationSettings: request('OPEN_LOCATION_SETTINGS'),
  openWifiSettings: request('OPEN_WIFI_SETTINGS'),
  openDeeplinkBackground: request<LaunchLink>('OPEN_DEEP_LINK_BACKGROUND'),

  getWCLastPrograms: request('GET_WC_LAST_PROGRAMS'),
  setWCLastPrograms: request<{ macAddress: string; lastPrograms: unknown }>('SET_WC_LAST_PROGRAMS'),
  fetchLanguagesList: request('FETCH_LANGUAGES_LIST'),
  /** Of the place where this appliance stands. */
  retrieveWeatherForecast: request<string>('RETRIEVE_WEATHER_FORECAST'),
  retrieveWebcam: request<{ macAddress: string; serviceName: ServiceName }>('RETRIEVE_WEBCAM'),

  /** Reminds the person at this time in the morning ("HH:mm") of the cycle that waited for the night to end. */
  startAccelerometer: request<{
    macAddress: string;
    applianceNickname?: string;
    wakeUpTime: string;
    /** The minutes until the cycle starts. */
    startsIn?: number;
  }>('START_ACCELEROMETER'),
  /** Ends the reminder if it's about this appliance. */
  stopAccelerometerListening: request<string>('STOP_ACCELEROMETER'),

  /** With true the log ends when it has been sent. */
  sendLogsFile: request<boolean>('SEND_LOGS_FILE'),
  removeCompletedActions: request<{ actions: readonly string[] }>('REMOVE_COMPLETED_ACTIONS'),
  retrieveUserProfile: request('RETRIEVE_USER_PROFILE'),
};
