import type { Engine } from './Engine';
import { moduleRegistry } from './lenient';
import { radioModules, type Owner } from './radioModules';
import { WINDOW, type View } from './ViewTree';
import type { NativeViews } from './NativeViews';

type Done = (error: null, value?: unknown) => void;
type Measured = (...values: number[]) => void;

interface Exception {
  message: string;
  stack: { methodName: string; lineNumber: number }[];
  isFatal: boolean;
}

const constants = (values: object) => ({ getConstants: () => values });

/** Modules by which libraries detect their environment. They have to be missing. */
const absent = /^(PlatformLocalStorage|RNC_AsyncSQLite|BlobModule|Expo|EX|NativeUnimoduleProxy|UIManager$)/;

function asyncStorage(stored: Map<string, string>) {
  const answer = (done: Done, value?: unknown) => queueMicrotask(() => done(null, value));
  return {
    getAllKeys: (done: Done) => answer(done, [...stored.keys()]),
    multiGet(keys: string[], done: Done) {
      const pairs = keys.map((key) => [key, stored.get(key) ?? null]);
      answer(done, pairs);
    },
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, value] of pairs) stored.set(key, value);
      answer(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) stored.delete(key);
      answer(done);
    },
  };
}

interface Parts {
  engine: Engine;
  views: NativeViews;
  stored: Map<string, string>;
  WebSocketModule: object;
  cloud?: string;
  owner: Owner;
  /** What a screen reader is told to say. */
  spoken?: string[];
}

/** A fake of Android's service for work in the background. The real one ends the app for what is a problem here. */
function backgroundActions(engine: Engine) {
  let isStarting = false;
  return {
    async start({ taskName, foregroundServiceType }: { taskName: string; foregroundServiceType?: string[] }) {
      if (engine.isInBackground) throw new Error('startForegroundService() not allowed');
      if (!foregroundServiceType?.includes('connectedDevice')) engine.problems.push('Fatal: a service without a type');
      isStarting = true;
      engine.later(() => {
        isStarting = false;
        engine.isKeptAwake = true;
        engine.startTask(taskName);
      });
    },
    async stop() {
      if (isStarting) engine.problems.push('Fatal: the service was stopped before it had started');
      engine.isKeptAwake = false;
    },
  };
}

/**
 * A fake of the share sheet, which the person closes again. An iPhone only reads lists. Android adds nothing to a message
 * for a file outside the folders that it may share, without an error.
 */
function shareSheet({ platform, offered }: Owner) {
  const isShared = (url: string) => /^file:\/\/\/(cache|documents)\//.test(url);
  return {
    async isBase64File(url: string) {
      if (platform === 'ios') throw new Error('isBase64File is not implemented for iOS');
      return url.startsWith('data:');
    },
    async open({ url, urls }: { url?: string; urls?: string[] }) {
      const files = platform === 'ios' ? urls : (urls ?? [url ?? '']);
      if (!files) return new Promise(() => {});
      offered.push([...files].filter(isShared));
      return { success: false, message: 'CANCELED' };
    },
  };
}

/**
 * Fakes of React Native's modules and those of its libraries. A module only needs a row for return values that the app
 * uses.
 */
export function reactNativeModules({ engine, views, stored, WebSocketModule, cloud, owner, spoken = [] }: Parts) {
  const say = (text: string) => void spoken.push(text);
  const placeOf = (view: View): [number, number, number, number] => {
    const { x, y, width, height } = views.find(view)?.box ?? { x: 0, y: 0, width: 0, height: 0 };
    return [x, y, width, height];
  };
  const table = {
    // The names on Android and on iPhones.
    AccessibilityInfo: { announceForAccessibility: say },
    AccessibilityManager: { announceForAccessibilityWithOptions: say },
    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({ Dimensions: { window: WINDOW, screen: WINDOW } }),
    ExceptionsManager: {
      reportException({ message, stack, isFatal }: Exception) {
        const frames = stack.slice(0, 6).map(({ methodName, lineNumber }) => `${methodName}:${lineNumber}`);
        if (isFatal) engine.problems.push(`Fatal: ${message} in ${frames.join(' < ')}`);
      },
    },
    I18nManager: constants({ isRTL: false }),
    ImageLoader: { prefetchImage: async () => true },
    IntentAndroid: { getInitialURL: async () => null },
    LinkingManager: { getInitialURL: async () => null },
    NativeDOMCxx: {
      // Needed for the bubbling of touch events.
      getParentNode: (view: View) => views.parentOf(view)?.handle,
      getChildNodes: () => [],
      isConnected: () => true,
      getBoundingClientRect: placeOf,
      measure(view: View, done: Measured) {
        const [x, y, width, height] = placeOf(view);
        const [left, top] = placeOf(views.parentOf(view) ?? view);
        done(x - left, y - top, width, height, x, y);
      },
      measureInWindow: (view: View, done: Measured) => done(...placeOf(view)),
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) => engine.later(() => run({ timeRemaining: () => 50 })),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: {
      now: engine.now,
      timeOrigin: () => engine.begun,
      getSupportedPerformanceEntryTypes: () => [],
    },
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 88, patch: 2 },
      Version: 35,
      osVersion: '18.0',
      systemName: 'iOS',
      interfaceIdiom: owner.isTablet ? 'pad' : 'phone',
    }),
    ReanimatedModule: { installTurboModule: () => true },
    RNBackgroundActions: backgroundActions(engine),
    RNCAsyncStorage: asyncStorage(stored),
    RNShare: shareSheet(owner),
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
    SourceCode: constants({ scriptURL: 'file:///app/main.jsbundle' }),
    StatusBarManager: constants({ HEIGHT: 47 }),
    WebSocketModule,
    ...radioModules(engine, cloud, owner),
  };
  return { nativeModuleProxy: moduleRegistry(table, absent, engine.problems, () => constants({})) };
}
