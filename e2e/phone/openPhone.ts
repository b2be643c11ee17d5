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
  /** The address of the local cloud. Without one there is no network. */
  cloud?: string;
  showsGallery?: true;
  /** The phone starts the app for a task in the background, without a screen. */
  isHeadless?: true;
  /** What a former start has left on this phone. */
  memory?: ReturnType<typeof newMemory>;
}

/** Starts a platform's bundle over a fake of what Java and Swift give it. The phone is switched off with the test. */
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
    /** Of each socket that the app has ever opened: whether it's open now. */
    connections: () => Array.from(sockets.values(), ({ readyState }) => readyState === WebSocket.OPEN),
    /** Expo's modules by name: to send their events, and to give them other answers. */
    modules: expo.modules,
    emit: engine.emit.bind(engine),
    close,
  };
}

export type Phone = ReturnType<typeof openPhone>;
