import { readFileSync } from 'node:fs';
import { onTestFinished } from 'vitest';
import { bareRealm } from './bareRealm';
import { bundleOf, type Platform } from './bundles';
import { animations } from './native/animations';
import { Engine } from './native/Engine';
import { expoGlobal } from './native/expoModules';
import { reactNativeModules } from './native/reactNativeModules';
import { socketsOf } from './native/sockets';
import { ViewTree } from './native/ViewTree';
import { personAt } from './person';

const newMemory = () => ({ stored: new Map<string, string>(), secrets: new Map<string, string>() });

interface Options {
  /** The URL of the local cloud. Without one the phone is offline. */
  cloud?: string;
  showsGallery?: true;
  /** Starts the app for a background task, without a screen. */
  isHeadless?: true;
  /** The stored data of a previous start on the same phone. */
  memory?: ReturnType<typeof newMemory>;
}

/** Runs a platform's bundle with fakes of all native modules. The phone is shut down at the end of the test. */
export function openPhone(platform: Platform, { cloud, memory = newMemory(), isHeadless, ...flags }: Options) {
  const engine = new Engine();
  const views = new ViewTree(engine);
  const { WebSocketModule, sockets } = socketsOf(engine);
  const close = () => {
    engine.switchOff();
    sockets.forEach((socket) => socket.close());
  };
  onTestFinished(close);

  const expo = expoGlobal({ cloud, secrets: memory.secrets });
  const run = bareRealm({
    KUV_CLOUD_URL: cloud,
    ...flags,
    ...engine.globals,
    ...views.globals,
    ...animations(engine),
    ...reactNativeModules({ engine, views, stored: memory.stored, WebSocketModule, cloud }),
    expo,
  });
  run(readFileSync(bundleOf(platform), 'utf8'), bundleOf(platform));
  if (!isHeadless) run(`RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true })`);

  const { problems } = engine;
  return {
    ...personAt(views, problems),
    problems,
    memory,
    /** For each socket that the app has opened: whether it's still open. */
    connections: () => Array.from(sockets.values(), ({ readyState }) => readyState === WebSocket.OPEN),
    /** Expo's modules by name, for emitting their events and changing their return values. */
    modules: expo.modules,
    emit: engine.emit.bind(engine),
    close,
  };
}

export type Phone = ReturnType<typeof openPhone>;
