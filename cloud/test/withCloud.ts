/*
 * Gives a test file the app's real store, talking to a cloud started just for that file.
 * `withCloud` registers the hooks and at once returns an object which `beforeAll` fills later.
 * `onceIn` lets a test wait for a state that may pass quickly.
 */
import { afterAll, beforeAll, expect, vi } from 'vitest';
import { startCloud } from '../startCloud';
import { controlOf, type Control } from './controlOf';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { accountStartUp } from '@/account/startUp';
import type { AppState } from '@/app/core/AppState';
import { env } from '@/app/core/rootConfig';
import type { Subsystem } from '@/app/core/Subsystem';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

interface World {
  cloud: Awaited<ReturnType<typeof startCloud>>;
  store: KuvStore;
  control: Control;
  /** The first appliance of a type in the home. */
  applianceOf: (type: string) => Appliance;
}

/**
 * The app's store, connected to its own local cloud. The family's account is signed in and its appliances are loaded.
 */
export function withCloud() {
  const { getAppliances, isListLoaded } = appliancesSlice.selectors;
  // The cast hides that `cloud` and `store` are missing until `beforeAll` has run. Don't
  // destructure them while tests are being set up; `control` and `applianceOf` can be, since they
  // look them up at each call.
  const world = {
    control: (path, body) => controlOf(world.cloud)(path, body),
    applianceOf: (type) =>
      Object.values(getAppliances(world.store.getState())).find((one) => one.applianceTypeName === type)!,
  } as World;

  beforeAll(async () => {
    world.cloud = await startCloud();
    await world.control('speed', { factor: 60, answerMs: 20 });
    // The port is new for each cloud, so the addresses can be set only now. `env` is changed in
    // place, which makes the values visible to modules that have already imported it.
    Object.assign(env, {
      API_URL: `${world.cloud.url}/api/`,
      API_URL_CACHED: `${world.cloud.url}/api/`,
      PING_URL: `${world.cloud.url}/api/enrollment/ping`,
      MQTT_URL: `${world.cloud.url.replace('http', 'ws')}/mqtt`,
      NEARBY_URL: `${world.cloud.url.replace('http', 'ws')}/nearby`,
      IDENTITY_POOL_URL: `${world.cloud.url}/identity-pool`,
      LOGS_URL: `${world.cloud.url}/storage/kuv-logs`,
    });
    world.store = createKuvStore();
    const demo: Subsystem = { name: 'demo', slices: [demoSlice] };
    world.store.register([accountStartUp, demo, ...subsystems]);
    await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
    // Signing in may be over before the appliances have arrived, so the list is awaited
    // separately.
    await vi.waitFor(() => expect(isListLoaded(world.store.getState())).toBe(true));
  });

  afterAll(async () => {
    // Leave the session first, while the cloud can still answer.
    await world.store.dispatch(leaveSession());
    await world.cloud.close();
  });

  return world;
}

/** Resolves once the state is so, even if only for a moment, as while a fast request is running. */
export function onceIn(store: KuvStore, holds: (state: AppState) => boolean): Promise<void> {
  // The state is checked after each dispatch and not at the call itself, so begin waiting before
  // causing the change.
  return new Promise((resolve) => {
    const stop = store.subscribe(() => {
      if (!holds(store.getState())) return;
      stop();
      resolve();
    });
  });
}
