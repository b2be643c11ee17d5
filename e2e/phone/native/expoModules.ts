/*
 * Builds the global object through which Expo's JavaScript reaches native code. `expoGlobal` fills
 * a table of fake modules by name, and `moduleRegistry` gets it together with a way to make a bare
 * module for a name. The helpers for permissions, notifications, the camera and the screen create
 * their state anew with each call, so two phones don't share it. The secrets and the list of
 * problems belong to the caller, who can keep them for the next phone.
 */
import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { setTimeout as pause } from 'node:timers/promises';
import { fetchModule } from './fetchModule';
import { lenient, moduleRegistry } from './lenient';
import { SharedObject } from './SharedObject';
import { sqliteModule } from './sqliteModule';

/** Creates a fake class whose methods do nothing, except the given ones. */
function inert(known: object = {}) {
  // The constructor still runs that of `SharedObject`, which creates the map of listeners. Only
  // the chain of prototypes is changed, to put the known members and the lenient layer before the
  // inherited methods.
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
  /**
   * Writes nothing, which fits `info` below, for which no file exists.
   */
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

/** A phone lists what it's to show later, and drops what is past. */
function notificationScheduler() {
  const scheduled = new Map<string, object>();
  return {
    async scheduleNotificationAsync(identifier: string, content: object, trigger: { timestamp?: number } | null) {
      // The time goes in as `timestamp` and is listed as `value`. Without a trigger it counts as
      // 0, which is past, so the notification isn't listed.
      const { timestamp: value = 0, ...rest } = trigger ?? {};
      // Deleting first moves a repeated identifier to the end of the list, and lets a notification
      // disappear if its new time is past.
      scheduled.delete(identifier);
      if (value > Date.now()) scheduled.set(identifier, { identifier, content, trigger: { ...rest, value } });
      return identifier;
    },
    cancelScheduledNotificationAsync: async (identifier: string) => void scheduled.delete(identifier),
    getAllScheduledNotificationsAsync: async () => [...scheduled.values()],
  };
}

const PHOTO_MS = 1000;

/** A photo takes a while. Another press meanwhile is an error. */
function camera() {
  const shutter = { photos: 0, refused: 0 };
  let isBusy = false;
  async function takePicture() {
    if (isBusy) shutter.refused += 1;
    if (isBusy) throw new Error('Camera is not ready');
    // Set before the first `await`, so that even a second press in the same moment is refused. Two
    // presses 300 ms apart leave both `photos` and `refused` at 1.
    isBusy = true;
    await pause(PHOTO_MS);
    isBusy = false;
    shutter.photos += 1;
    return { uri: 'file:///cache/Camera/photo.jpg', width: 3000, height: 4000 };
  }
  return { shutter, ViewPrototypes: { ExpoCamera: { takePicture } } };
}

/** The person permits the camera as soon as they're asked, and chooses no picture. */
const imagePicker = () => ({
  mayFilm: false,
  openings: 0,
  getCameraPermissionsAsync() {
    return this.mayFilm ? granted() : notAsked();
  },
  requestCameraPermissionsAsync() {
    this.mayFilm = true;
    return granted();
  },
  getMediaLibraryPermissionsAsync: notAsked,
  async launchImageLibraryAsync() {
    this.openings += 1;
    return { canceled: true, assets: null };
  },
});

/** Counts what keeps the screen on. */
const screenHolds = () => ({
  holds: 0,
  async activate() {
    // Counts calls and takes no notice of their arguments, so two activations need two
    // deactivations to get back to 0.
    this.holds += 1;
  },
  async deactivate() {
    this.holds -= 1;
  },
});

/** Each service has its own entries, and the one without a name is a service, too. */
function keychains(secrets: Map<string, string>) {
  // The key `pin` is stored as `app-pin` without a service, and as `vault-pin` with the service
  // `vault`. Naming the service `app` leads to the same entry as naming none.
  const entry = (key: string, { keychainService = 'app' }) => `${keychainService}-${key}`;
  const read = (key: string, options: object) => secrets.get(entry(key, options)) ?? null;
  const write = (value: string, key: string, options: object) => void secrets.set(entry(key, options), value);
  return {
    getValueWithKeySync: read,
    setValueWithKeySync: write,
    getValueWithKeyAsync: async (...asked: Parameters<typeof read>) => read(...asked),
    setValueWithKeyAsync: async (...asked: Parameters<typeof write>) => write(...asked),
    deleteValueWithKeyAsync: async (key: string, options: object) => void secrets.delete(entry(key, options)),
  };
}

const wifi = { type: 'WIFI', isConnected: true, isInternetReachable: true };

/** A phone soon tells a new listener the state that it's in already. */
const network = {
  getNetworkStateAsync: async () => wifi,
  addListener(this: SharedObject, ...args: Parameters<SharedObject['addListener']>) {
    // Runs after the current code, so the caller has its subscription before the listener hears
    // anything.
    queueMicrotask(() => args[1](wifi));
    // The object that holds this method doesn't inherit from `SharedObject`, so the base method is
    // borrowed. The listeners are kept by `this`, not by the constant that all phones share.
    return SharedObject.prototype.addListener.apply(this, args);
  },
};

/** Modules by which Expo detects its environment. They have to be missing. */
const absent = /^(ExpoGo|ExpoUpdates|NativeModulesProxy|EXDevLauncher)$/;

interface Surroundings {
  /**
   * Where the URLs that Expo's `fetch` may reach begin. Without it, each request fails as if there
   * were no network.
   */
  cloud?: string;
  secrets: Map<string, string>;
  /** With its region, such as "de-DE". */
  language?: string;
  problems: string[];
}

/**
 * Fakes of Expo's native modules by name. A module only needs a row for return values that the app uses, and for its
 * classes.
 */
export function expoGlobal({ cloud, secrets, language = 'en-GB', problems }: Surroundings) {
  // `de-DE` gives `de` and `DE`. A language without a region, such as `de`, leaves `regionCode`
  // undefined.
  const [languageCode, regionCode] = language.split('-');
  // `getCalendars` hands out this very object, and it's also a member of the result. Changing its
  // time zone there changes what the app reads next.
  const calendar = { timeZone: 'Europe/London', uses24hourClock: true };
  const table = {
    ExpoApplication: { applicationId: 'app.kuv.mobile', androidId: randomUUID() },
    ExpoCamera: camera(),
    ExpoCrypto: {
      randomUUID,
      getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
      // Hashes with SHA-256 whatever algorithm is named. The copy gives the result a buffer of
      // exactly 32 bytes, while the one behind a Node `Buffer` may be larger and hold other data.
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
      getCurrentPositionAsync: async () => ({ coords: { latitude: 51.5, longitude: -0.1, accuracy: 10 } }),
    },
    ExpoMediaLibraryNext: { Album: inert(), Asset: inert(), requestPermissionsAsync: notAsked },
    ExpoNetwork: network,
    ExpoNotificationPermissionsModule: notificationPermissions(),
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
    ExpoNotificationScheduler: notificationScheduler(),
    ExpoPushTokenManager: {
      // Each call makes a new token, so the app can't count on getting the same one twice.
      getDevicePushTokenAsync: async () => `token-${randomUUID()}`,
      unregisterForNotificationsAsync: async () => {},
    },
    ExpoSecureStore: keychains(secrets),
    ExpoKeepAwake: screenHolds(),
    ExpoSQLite: sqliteModule,
    ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
    ExpoTaskManager: { EVENT_NAME: 'executeTask', getTaskOptionsAsync: async () => null },
    ExpoVideo: { VideoPlayer: inert({ status: 'idle', playing: false }), VideoThumbnail: inert() },
    ExponentConstants: { manifest: '{"scheme":"kuv"}', executionEnvironment: 'bare' },
    ExponentImagePicker: imagePicker(),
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
    getViewConfig: () => ({
      validAttributes: {},
      directEventTypes: {
        topMountError: { registrationName: 'onMountError' },
        topCameraReady: { registrationName: 'onCameraReady' },
      },
    }),
    modules: moduleRegistry(table, absent, problems, (name) =>
      Object.assign(new SharedObject(), { __expo_module_name__: name }),
    ),
  };
}
