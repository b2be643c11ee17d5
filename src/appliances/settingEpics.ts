/*
 * Turns a setting that was chosen on a control into a command and follows it until the value is
 * reported or the wish has failed. The steps of `sendSetting` run one after the other and share
 * the wish through the store: each delayed step reads it again and goes on only if it's still the
 * same one. `failSettings` is the shorter way to the failed stage, when the command itself fails
 * before the timeout ends.
 */
import type { Action } from '@reduxjs/toolkit';
import { concat, map, mergeMap, timer, type Observable, type ObservableInput } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { held } from '@/app/core/held';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { answerOverdue } from './answerOverdue';
import { commandRequest } from './commandRequest';
import { isSameValue } from './model/isSameValue';
import { parameterOf } from './model/parameterOf';
import { appliancesSlice } from './state/appliancesSlice';
import type { Wish } from './state/wishCases';

/** The debounce time: several quick presses send one command. */
const PAUSE_MS = 600;
/** The timeout for the appliance to report the new value. */
const ANSWER_MS = 30_000;
/** How long a control shows the failure. */
const FAILURE_MS = 60_000;

const { actions, selectors } = appliancesSlice;

/**
 * The definition holds only the chosen parameter, next to all ancillary ones. `details` may
 * replace that definition, but the wish's value is spread last into `choices` and wins over a
 * choice of the same name.
 */
function requestTo(macAddress: string, { name, value, details }: Wish, state: AppState) {
  const { parameters, ancillaryParameters } = selectors.getCommandsOf(state, macAddress)?.settings?.setParameters ?? {};
  return commandRequest(state, macAddress, 'setParameters', {
    definition: { parameters: { [name]: parameters?.[name] }, ancillaryParameters },
    ...details,
    choices: { ...details?.choices, [name]: value },
  });
}

function send(wish: Wish, state: AppState): Action[] {
  const request = wish.request ?? requestTo(wish.macAddress, wish, state);
  if (!request) return [];
  // Where the appliance doesn't offer the chosen amount, the nearest one is sent and shown.
  const value = request.sendCommandPayload.parameters?.[wish.name] ?? wish.value;
  // The wish must carry the value that is really sent, because `failSettings` compares it with the
  // command. If 23 is chosen and 22 is sent, a wish left at 23 would never match the failed
  // command.
  const sent = actions.advanceWish({ wish: { ...wish, value }, stage: 'sent' });
  if (!wish.group) return [sent, actions.sendApplianceCommand(request)];
  const { groupId, members } = wish.group;
  // Each member's command is built from its own settings and from the value as chosen, not as
  // adapted above. A member without a request is left out, and the others are still sent.
  const commands = members.flatMap((member) => requestTo(member, wish, state)?.sendCommandPayload ?? []);
  return [sent, actions.sendGroupCommands({ groupId, commands })];
}

/** When the timeout ends, the value is checked once more: it may have come with the list, or may never have changed. */
function giveUp(wish: Wish, state: AppState): Action[] {
  const reported = parameterOf(selectors.getAppliance(state, wish.macAddress)?.lastShadow?.parameters, wish.name);
  return [actions.advanceWish({ wish, stage: isSameValue(reported?.parNewVal, wish.value) ? undefined : 'failed' })];
}

export const settingEpics = [
  defineEpic('sendSetting', actions.chooseSetting, 'sideBySide', ({ payload: wish }, _, getState) => {
    // Runs a step only if the store still holds this wish: after a newer choice the ids differ,
    // and the older chain does nothing more. The step gets the stored wish, not the one from the
    // action, as `send` may have changed its value.
    const when = (time: Observable<unknown>, step: (open: Wish, state: AppState) => ObservableInput<Action>) =>
      time.pipe(
        map(() => selectors.getWishOf(getState(), wish.macAddress, wish.name)),
        mergeMap((open) => (open?.id === wish.id ? step(open, getState()) : [])),
      );
    // `concat` starts each wait when the step before it is done, so the answer's timeout counts
    // from sending, not from the press. A wish that brings its own request skips the debounce.
    return untilSessionEnds(
      concat(
        wish.request ? send(wish, getState()) : when(held(PAUSE_MS), send),
        when(answerOverdue(wish.macAddress, ANSWER_MS), giveUp),
        when(timer(FAILURE_MS), () => [actions.advanceWish({ wish })]),
      ),
    );
  }),

  defineEpic('failSettings', actions.commandFailed, 'sideBySide', ({ payload: { macAddress, command } }, state) =>
    Object.entries(command.parameters ?? {}).flatMap(([name, value]) => {
      const wish = selectors.getWishOf(state, macAddress, name);
      // If 20 fails after 21 has been chosen, the values differ and the newer wish goes on.
      return wish?.stage === 'sent' && wish.value === value ? [actions.advanceWish({ wish, stage: 'failed' })] : [];
    }),
  ),
];
