import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { Language } from '../model/Language';
import type { ConnectionStatus, PendingAction, WebcamImage } from '../model/utilsRecords';
import type { WeatherForecast } from '../model/WeatherForecast';
import { UTILS_STATE_KEY, utilsRequests } from './utilsRequests';

interface UtilsState {
  hasFineLocationPermission: boolean;
  /** A link that launched the app is being handled. */
  deepLinkLoader: boolean;
  deviceIsConnected: boolean;
  isInternet4g: boolean;
  connectionStatus: ConnectionStatus | undefined;
  /** Enrollment's screens serve a firmware update. */
  isFirmwareUpdate: boolean;
  isFirstUpdateProgramFilters: boolean;
  newFeaturesSeen: string[];
  showTutorialsDemoMode: boolean;
  userActions: readonly PendingAction[];
  /** As the user service gives it; after a change `error` tells how that went. */
  userProfile: unknown;
  /** By MAC address. */
  forecast: Record<string, WeatherForecast>;
  webcamImage: WebcamImage | undefined;
  /** The signed-in person's country, two letters; empty when unknown. */
  jwtCountry: string;
  languageList: readonly Language[];
  localLanguage: { lang?: string; isLoading?: boolean };
  /** By MAC address of a wine cellar. */
  wcLastProgramsName: Record<string, unknown>;
}

const initialState: UtilsState = {
  hasFineLocationPermission: false,
  deepLinkLoader: false,
  deviceIsConnected: true,
  isInternet4g: false,
  connectionStatus: undefined,
  isFirmwareUpdate: false,
  isFirstUpdateProgramFilters: true,
  newFeaturesSeen: [],
  showTutorialsDemoMode: true,
  userActions: [],
  userProfile: undefined,
  forecast: {},
  webcamImage: undefined,
  jwtCountry: '',
  languageList: [],
  localLanguage: {},
  wcLastProgramsName: {},
};

/** Stores the payload in this field. */
const to = settersOf<UtilsState>();

const slice = defineSlice({
  name: UTILS_STATE_KEY,
  initialState,
  // The language isn't persisted here, since the translations store it.
  persist: ['newFeaturesSeen', 'showTutorialsDemoMode', 'isFirstUpdateProgramFilters', 'jwtCountry'],
  reducers: {
    setFineLocationPermission: to('hasFineLocationPermission'),
    setDeepLinkLoader: to('deepLinkLoader'),
    setDeviceIsConnected: to('deviceIsConnected'),
    setInternet4g: to('isInternet4g'),
    setInternetConnectionStatus: to('connectionStatus'),
    setFirmwareUpdate: to('isFirmwareUpdate'),
    setIsFirstUpdateProgramFilters: to('isFirstUpdateProgramFilters'),
    setShowTutorialsDemoMode: to('showTutorialsDemoMode'),
    setUserActions: to('userActions'),
    setUserProfile: to('userProfile'),
    storeWebcam: to('webcamImage'),
    /** Takes the picture's place. */
    setWebcamError: to('webcamImage'),
    storeJwtCountry: to('jwtCountry'),
    storeLanguagesList: to('languageList'),
    setNewFeatureSeen(state, { payload }: PayloadAction<string>) {
      state.newFeaturesSeen.push(payload);
    },
    setWeatherForecast(
      state,
      { payload: { macAddress, response } }: PayloadAction<{ macAddress: string; response: WeatherForecast }>,
    ) {
      state.forecast[macAddress] = response;
    },
    storeWCLastPrograms(state, { payload }: PayloadAction<Record<string, unknown> | null | undefined>) {
      state.wcLastProgramsName = payload || {};
    },
    /** Changes the app's language, where it names another. */
    storeLocalLanguage(state, { payload = {} }: PayloadAction<{ lang?: string; isLoading?: boolean } | undefined>) {
      const { lang, isLoading } = payload;
      if (isLoading !== undefined) state.localLanguage.isLoading = isLoading;
      if (lang) state.localLanguage.lang = lang;
    },
  },
  selectors: {
    getJWTCountry: (state) => state.jwtCountry,
    hasFineLocationPermission: (state) => state.hasFineLocationPermission,
    isHandlingLaunchLink: (state) => state.deepLinkLoader,
    /** Some features aren't offered in these three countries. */
    getUserInGermanyChinaUsa: (state) => ['DE', 'CN', 'US'].includes(state.jwtCountry.toUpperCase()),
    getShowTutorialsDemoMode: (state) => state.showTutorialsDemoMode,
    isFirmwareUpdate: (state) => state.isFirmwareUpdate,
    getDeviceIsConnected: (state) => state.deviceIsConnected,
    isInternet4g: (state) => state.isInternet4g,
    internetStatus: (state) => state.connectionStatus,
    /** Without a network, or in one that doesn't reach the internet. */
    getIsOffline: (state) => !state.deviceIsConnected || state.connectionStatus === 'DISCONNECTED',
    forecast: (state) => state.forecast,
    getWebcamImage: (state) => state.webcamImage,
    getLanguagesList: (state) => state.languageList,
    /** The language that was chosen in the app; undefined while it follows the phone's. */
    userLocalLanguage: (state) => state.localLanguage.lang,
    isChangingLanguage: (state) => state.localLanguage.isLoading ?? false,
    getNewFeaturesSeen: (state) => state.newFeaturesSeen,
    getIsFirstUpdateProgramFilters: (state) => state.isFirstUpdateProgramFilters,
    getUserActions: (state) => state.userActions,
    getWcLastProgramsSelector: (state) => state.wcLastProgramsName,
  },
});

/** Small facts that belong to no single feature. */
export const utilsSlice = { ...slice, actions: { ...slice.actions, ...utilsRequests } };
