/**
 * Functions that may do nothing here, by module: no test looks at their effect, and the app can do without the answer.
 * What else the app calls has to be in a fake.
 */
const idle: Record<string, string> = {
  AccessibilityInfo: 'isReduceMotionEnabled',
  AccessibilityManager: 'getCurrentReduceMotionState',
  AppState: 'getCurrentAppState',
  ExpoBadgeModule: 'setBadgeCountAsync',
  ExpoNotificationChannelManager: 'setNotificationChannelAsync',
  ExpoNotificationPresenter: 'dismissAllNotificationsAsync',
  ExpoNotificationsEmitter: 'clearLastNotificationResponse getLastNotificationResponse',
  ExpoSQLite: 'deleteDatabaseAsync ensureDatabasePathExistsAsync',
  ExpoTaskManager: 'notifyTaskFinishedAsync',
  FrameRateLogger: 'beginScroll endScroll setContext',
  HeadlessJsTaskSupport: 'notifyTaskFinished',
  NativeDOMCxx: 'compareDocumentPosition linkRootNode setNativeProps',
  NativeIdleCallbacksCxx: 'cancelIdleCallback',
  RNGestureHandlerModule:
    'configureRelations createGestureHandler dropGestureHandler flushOperations setGestureHandlerConfig',
  SoundManager: 'playTouchSound',
  StatusBarManager: 'setHidden setStyle',
};

const isIdle = (module: string, name: string) =>
  /^(addListener|removeListeners)$/.test(name) ||
  /^Native(Animated|ReactNativeFeatureFlags)/.test(module) ||
  !!idle[module]?.split(' ').includes(name);

/** Returns a proxy of the object, in which every missing member is a function that does nothing but report its call. */
export const lenient = <Known extends object>(known: Known, report: (name: string) => void = () => {}): Known =>
  new Proxy(known, {
    get(own, key) {
      if (typeof key === 'string' && !(key in own) && key !== 'then' && !key.startsWith('_'))
        Reflect.set(own, key, () => {
          report(key);
          return key.endsWith('Async') ? Promise.resolve() : undefined;
        });
      return Reflect.get(own, key);
    },
  });

/**
 * A registry of fake modules. One that isn't in the table has only idle functions, unless its name matches `absent`. A call
 * to any other function is one of the phone's problems.
 */
export function moduleRegistry<Module extends object>(
  table: Record<string, object>,
  absent: RegExp,
  problems: string[],
  blank: (name: string) => Module,
) {
  const made = new Map<string, Module>();
  return new Proxy<Record<string, Module | undefined>>(
    {},
    {
      get(_, module) {
        if (typeof module !== 'string' || absent.test(module)) return undefined;
        const report = (name: string) => {
          if (!isIdle(module, name)) problems.push(`No fake has ${module}.${name}`);
        };
        if (!made.has(module)) made.set(module, lenient(Object.assign(blank(module), table[module]), report));
        return made.get(module);
      },
    },
  );
}
