/*
 * Builds on `withCloud` for tests about a refrigerator. The cloud and store are shared by the
 * file, but each test signs in to an account of its own and starts with the same known temperature
 * ranges.
 */
import type { Action } from '@reduxjs/toolkit';
import { beforeEach, expect } from 'vitest';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import type { AppThunk } from '@/app/core/storeHandle';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCloud } from './withCloud';

const { actions, selectors } = appliancesSlice;

/** Creates a new account for each test, whose refrigerator is the active appliance. */
export function withRefrigerator() {
  const world = withCloud();
  const state = () => world.store.getState();
  const dispatch = (action: Action | AppThunk<unknown>) => world.store.dispatch(action);
  // Reads again every 20 ms until the expectation holds; the result has to be awaited.
  const soon = <Value>(read: () => Value) => expect.poll(read, { interval: 20 });
  const { control, applianceOf } = world;
  // A function, because the appliance is known only after signing in and may change with each
  // test's account.
  const macAddress = () => applianceOf('REF').macAddress;
  // The cloud lists commands for other appliances too, so only those for this refrigerator are
  // kept.
  const sent = async () =>
    (await control<{ command: CommandPayload }[]>('commands'))
      .map(({ command }) => command)
      .filter((command) => command.macAddress === macAddress());

  beforeEach(async () => {
    await world.store.dispatch(leaveSession());
    // The empty body matters: it turns the request into a POST.
    const { email } = await control<{ email: string }>('accounts', {});
    await world.store.dispatch(signIn(email, world.cloud.password));
    await soon(() => selectors.isListLoaded(state())).toBe(true);
    await world.store.loadLogic('refrigerators');
    dispatch(actions.setActiveApplianceId(macAddress()));
    const range = (minimumValue: number, maximumValue: number) => ({
      typology: 'range' as const,
      minimumValue,
      maximumValue,
    });
    // Fixed ranges let tests count on the limits, such as 2 to 8 for `tempSelZ1`, whatever the
    // cloud offers.
    const parameters = { tempSelZ1: range(2, 8), tempSelZ2: range(-24, -16), tempSelZ3: range(0, 5) };
    dispatch(
      actions.storeApplianceCommands({
        applianceId: macAddress(),
        commands: { settings: { setParameters: { parameters } } },
      }),
    );
  });

  return { state, dispatch, soon, control, applianceOf, sent, macAddress };
}
