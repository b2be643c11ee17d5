import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { onTestFinished } from 'vitest';
import { awaitAnnounced } from '../../scripts/test/slowWork';
import { bareRealm } from './bareRealm';
import { bundleOf, type Platform } from './bundles';
import { faultsOf } from './faultsOf';
import { animations } from './native/animations';
import { Engine } from './native/Engine';
import { expoGlobal } from './native/expoModules';
import { reactNativeModules } from './native/reactNativeModules';
import { socketsOf } from './native/sockets';
import { isPage } from './native/ViewTree';
import { NativeViews } from './native/NativeViews';
import { personAt } from './person';

await awaitAnnounced('phoneBundles');

const newMemory = () => ({ stored: new Map<string, string>(), secrets: new Map<string, string>() });

interface Options {
  /** The URL of the local cloud. Without one the phone is offline. */
  cloud?: string;
  showsGallery?: true;
  /** With its region, such as "de-DE". */
  language?: string;
  /** Starts the app for a background task, without a screen. */
  isHeadless?: true;
  /** The person shares only an approximate location. */
  isVague?: boolean;
  /** An iPad, not an iPhone. */
  isTablet?: boolean;
  /** The stored data of a previous start on the same phone. */
  memory?: ReturnType<typeof newMemory>;
}

export interface PushMessage {
  title: string;
  message: string;
  data: object;
}

/** iOS puts the message's data beside its own, and Android hands them on as text. */
const pressed = (platform: Platform, { title, message: body, data }: PushMessage) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {
    date: Date.now(),
    request: {
      identifier: randomUUID(),
      ...(platform === 'ios'
        ? {
            content: { title, body, data: null },
            trigger: { type: 'push', payload: { aps: { alert: { title, body } }, ...data } },
          }
        : { content: { title, body, dataString: JSON.stringify(data) }, trigger: { type: 'push' } }),
    },
  },
});

/** Runs a platform's bundle with fakes of all native modules. The phone is shut down at the end of the test. */
export function openPhone(
  platform: Platform,
  { cloud, memory = newMemory(), language, isHeadless, isVague = false, isTablet = false, ...flags }: Options,
) {
  const engine = new Engine();
  const views = new NativeViews(engine, platform);
  const { WebSocketModule, sockets } = socketsOf(engine);
  const close = () => {
    engine.switchOff();
    sockets.forEach((socket) => socket.close());
  };
  onTestFinished(close);

  const expo = expoGlobal({ cloud, secrets: memory.secrets, language, problems: engine.problems });
  const owner = { platform, granted: new Set<string>(), isVague, isTablet, offered: [] as string[][] };
  const spoken: string[] = [];
  const run = bareRealm({
    KUV_CLOUD_URL: cloud,
    ...flags,
    ...engine.globals,
    ...views.globals,
    ...animations(engine),
    ...reactNativeModules({
      engine,
      views,
      stored: memory.stored,
      WebSocketModule,
      cloud,
      owner,
      spoken,
    }),
    expo,
  });
  engine.answerError = run('(error) => ErrorUtils.reportFatalError(error)') as (error: unknown) => void;
  run(readFileSync(bundleOf(platform), 'utf8'), bundleOf(platform));
  let window = 0;
  const openWindow = () =>
    run(`RN$AppRegistry.runApplication('main', { rootTag: ${(window += 10) + 1}, initialProps: {}, fabric: true })`);
  if (!isHeadless) openWindow();

  const { problems } = engine;
  return {
    ...personAt(views, problems),
    views: views.all,
    painted: () => views.painted(),
    faults: () => faultsOf(views),
    /** Sends a view one of the system's events. */
    tell: views.tell.bind(views),
    problems,
    /** What a screen reader was told to say. */
    spoken,
    memory,
    /** The files in each share sheet that the app has opened. */
    offered: owner.offered,
    /** For each socket that the app has opened: whether it's still open. */
    connections: () => Array.from(sockets.values(), ({ readyState }) => readyState === WebSocket.OPEN),
    /** Expo's modules by name, for emitting their events and changing their return values. */
    modules: expo.modules,
    emit: engine.emit.bind(engine),
    /** The person presses a message of a push service in the system's list. */
    pressMessage: (message: PushMessage) =>
      expo.modules.ExpoNotificationsEmitter!.emit('onDidReceiveNotificationResponse', pressed(platform, message)),
    /** The way back of Android, or an iPhone's swipe from the edge. */
    goBack() {
      const page = views.all().findLast(isPage);
      if (platform === 'android') engine.emit('hardwareBackPress', undefined);
      else if (page) views.tell(page, 'topDismissed', { dismissCount: 1 });
    },
    calendar: expo.calendar,
    reloads: () => expo.reloads,
    leave: () => engine.setInBackground(true),
    comeBack: () => engine.setInBackground(false),
    isKeptAwake: () => engine.isKeptAwake,
    /** What Android does when the person changes the size of all that's shown: the script goes on. */
    async renewWindow() {
      engine.enter(() => void run(`RN$stopSurface(${window + 1})`));
      while (views.all().length > 0) await pause(10);
      openWindow();
    },
    close,
  };
}

export type Phone = ReturnType<typeof openPhone>;
