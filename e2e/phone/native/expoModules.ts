import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { fetchModule } from './fetchModule';
import { lenient, moduleRegistry } from './lenient';
import { SharedObject } from './SharedObject';
import { sqliteModule } from './sqliteModule';

/** Creates a fake class whose methods do nothing, except the given ones. */
function inert(known: object = {}) {
  class Inert extends SharedObject {}
  Object.setPrototypeOf(Inert.prototype, lenient(Object.assign(Object.create(SharedObject.prototype), known)));
  return Inert;
}

class FileEntry {
  readonly uri: string;

  constructor(uri: string) {
    this.uri = uri;
  }
  validatePath() {}
  create() {}
}

const notAsked = async () => ({ status: 'undetermined', granted: false, canAskAgain: true });
const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });

/** The person permits notifications as soon as they're asked. */
const notificationPermissions = () => ({
  questions: 0,
  getPermissionsAsync() {
    return this.questions > 0 ? granted() : notAsked();
  },
  requestPermissionsAsync() {
    this.questions += 1;
    return granted();
  },
  getExactAlarmPermissionsAsync: granted,
});

/** Counts what keeps the screen on. */
const screenHolds = () => ({
  holds: 0,
  async activate() {
    this.holds += 1;
  },
  async deactivate() {
    this.holds -= 1;
  },
});

const wifi = { type: 'WIFI', isConnected: true, isInternetReachable: true };

/** A phone soon tells a new listener the state that it's in already. */
const network = {
  getNetworkStateAsync: async () => wifi,
  addListener(this: SharedObject, ...args: Parameters<SharedObject['addListener']>) {
    queueMicrotask(() => args[1](wifi));
    return SharedObject.prototype.addListener.apply(this, args);
  },
};

/** Modules by which Expo detects its environment. They have to be missing. */
const absent = /^(ExpoGo|ExpoUpdates|NativeModulesProxy|EXDevLauncher)$/;

interface Surroundings {
  cloud?: string;
  secrets: Map<string, string>;
  /** With its region, such as "de-DE". */
  language?: string;
}

/**
 * Fakes of Expo's native modules by name. A module only needs a row for return values that the app uses, and for its
 * classes.
 */
export function expoGlobal({ cloud, secrets, language = 'en-GB' }: Surroundings) {
  const [languageCode, regionCode] = language.split('-');
  const calendar = { timeZone: 'Europe/London', uses24hourClock: true };
  const table = {
    ExpoApplication: { applicationId: 'app.kuv.mobile', androidId: randomUUID() },
    ExpoCrypto: {
      randomUUID,
      getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
      digestAsync: async (_: string, data: Uint8Array) =>
        new Uint8Array(createHash('sha256').update(data).digest()).buffer,
    },
    ExpoCryptoAES: { EncryptionKey: inert(), SealedData: inert() },
    ExpoDevice: { modelName: 'Test', modelId: 'Test1,1', osVersion: '18', platformApiLevel: 35 },
    ExpoFetchModule: fetchModule(cloud),
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: language, languageCode, regionCode, textDirection: 'ltr' }],
      getCalendars: () => [calendar],
    },
    ExpoLocation: {
      getForegroundPermissionsAsync: notAsked,
      getBackgroundPermissionsAsync: notAsked,
      hasServicesEnabledAsync: async () => true,
    },
    ExpoMediaLibraryNext: { Album: inert(), Asset: inert(), requestPermissionsAsync: notAsked },
    ExpoNetwork: network,
    ExpoNotificationPermissionsModule: notificationPermissions(),
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: async () => `token-${randomUUID()}`,
      unregisterForNotificationsAsync: async () => {},
    },
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      setValueWithKeySync: (value: string, key: string) => void secrets.set(key, value),
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoKeepAwake: screenHolds(),
    ExpoSQLite: sqliteModule,
    ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
    ExpoTaskManager: { EVENT_NAME: 'executeTask' },
    ExpoVideo: { VideoPlayer: inert({ status: 'idle', playing: false }), VideoThumbnail: inert() },
    ExponentConstants: { manifest: '{"scheme":"kuv"}', executionEnvironment: 'bare' },
    ExponentImagePicker: { getCameraPermissionsAsync: notAsked, getMediaLibraryPermissionsAsync: notAsked },
    FileSystem: {
      FileSystemFile: FileEntry,
      FileSystemDirectory: FileEntry,
      FileSystemDownloadTask: inert(),
      FileSystemUploadTask: inert(),
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
      info: () => ({ exists: false }),
    },
  };
  return {
    EventEmitter: SharedObject,
    NativeModule: SharedObject,
    SharedObject,
    SharedRef: SharedObject,
    uuidv4: randomUUID,
    calendar,
    /** How often the app has started its script anew. */
    reloads: 0,
    async reloadAppAsync() {
      this.reloads += 1;
    },
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: moduleRegistry(table, absent, (name) => Object.assign(new SharedObject(), { __expo_module_name__: name })),
  };
}
