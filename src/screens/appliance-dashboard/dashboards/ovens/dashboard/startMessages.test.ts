/*
 * Checks that hiding the start warning for one appliance type leaves it in place for the other,
 * and that a swipe asks regardless. The helper runs one start against a fake store and popup, and
 * its returned marks feed the next start.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import type { AppState } from '@/app/core/AppState';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import type { Asking } from '@/appliances/start/askInTurn';
import { cardStartMessage, swipeStartMessage } from './startMessages';

interface Ticked {
  props: { contents: [{ checkbox?: { onPress: (isSelected: boolean) => void } }] };
}

/** Starts quickly, and ticks "Don't show this again" if that is offered. Returns all marks that are hidden then. */
async function start(applianceTypeName: string, marks: readonly string[] = [], message = cardStartMessage) {
  // A copy, because pushing into the caller's array would make the last check compare that array
  // with itself.
  const hidden = [...marks];
  // Plays a person who ticks the checkbox, if there is one, and then confirms.
  const popup = vi.fn<(build: (answer: () => void) => Ticked) => Promise<string>>(async (build) => {
    build(() => {}).props.contents[0].checkbox?.onPress(true);
    return 'start';
  });
  const state = {
    appliances: { appliances: { aa: { macAddress: 'aa', applianceTypeName } }, activeApplianceId: 'aa' },
    popups: { hiddenPopups: Object.fromEntries(marks.map((mark) => [mark, true])) },
  };
  // The fake dispatch treats each payload as a newly hidden mark.
  const asking: object = {
    getState: () => state as unknown as AppState,
    popup,
    dispatch: ({ payload }: PayloadAction<string>) => hidden.push(payload),
  };
  // The attributes must exist, even if empty, as the message reads the program's name from them.
  const command: object = { applianceType: applianceTypeName, attributes: {} };
  await message({ sendCommandPayload: command } as SendCommandRequest, asking as Asking);
  return { hidden, isAsked: popup.mock.calls.length > 0 };
}

test.each([
  ['MW', 'OV'],
  ['OV', 'MW'],
])('the warning that is hidden for %s still comes for %s, and after a swipe', async (one, other) => {
  const { hidden } = await start(one);
  expect(await start(one, hidden)).toMatchObject({ isAsked: false });
  expect(await start(other, hidden)).toMatchObject({ isAsked: true });
  // Expecting the same marks also proves that a swipe offers no checkbox: ticking one would have
  // added a mark.
  expect(await start(one, hidden, swipeStartMessage)).toEqual({ hidden, isAsked: true });
});
