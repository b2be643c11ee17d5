/*
 * Turns the hood's actions into settings for the appliance and into requests to the cloud.
 * Commands and the watchdog switch become wishes passed to `chooseSetting`, while the pairing with
 * a hob and the watchdog's status go through the microservices. Answers about the pairing end up
 * in the hood slice, which holds the data of one known hood at a time, so a late answer has to be
 * checked against it.
 */
import { nanoid } from '@reduxjs/toolkit';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { getHoodCommand, HoodCommandParameters, removeEmptyFromObject } from './model/HoodCommandParameters';
import { hoodSlice } from './state/hoodSlice';

const { actions, selectors } = hoodSlice;
const { chooseSetting } = appliancesSlice.actions;
const { getActiveApplianceId } = appliancesSlice.selectors;
const { hobsMicroservice, utilityMicroService } = httpClients;

/**
 * Sends one control along with everything stored beside it. With `windSpeed` '2', `onOffStatus`
 * '1' and `lightStatus` null stored, asking for `windSpeed` gives the value '2' and choices
 * without the light. If the control has no stored value or no appliance is active, nothing is
 * sent, but the stored parameters are still cleared, so they can't slip into a later command.
 */
const sendCommandHoodEpic = defineEpic('sendCommandHoodEpic', actions.sendCommandHood, 'sideBySide', (asked, state) => {
  const macAddress = getActiveApplianceId(state);
  const name = getHoodCommand(asked.payload);
  const choices = removeEmptyFromObject(selectors.getSendCommandParameters(state));
  const value = choices[name];
  const wish = macAddress && value !== undefined && { id: nanoid(), macAddress, name, value, details: { choices } };
  return [actions.resetSendCommandParameters(), ...(wish ? [chooseSetting(wish)] : [])];
});

/**
 * Changes the pairing or pauses it. The result is stored only if the same hood is still the known
 * one, or it would be shown for another hood.
 */
const setTolviSyncEpic = requestEpic('setTolviSyncEpic', {
  on: actions.setTolviSync,
  order: 'inTurn',
  // With a hob the pairing itself is changed; without one only its activation, so a paused hood
  // stays paired.
  call: (setting) =>
    setting.hob ? hobsMicroservice.setTolviSync(setting) : hobsMicroservice.setActivationTolviSync(setting),
  loader: (isLoading) => actions.setTolviSyncLoader(isLoading),
  // The cloud has accepted the change, so it's stored even if reloading fails.
  store: (_, { hood, hob, on }, state) =>
    hood === selectors.getKnownHood(state)
      ? [
          ...(hob ? [actions.setSyncHob(hob), actions.setTolviSyncStatus(on)] : []),
          actions.setTolviSyncActivationStatus(on),
          actions.getTolviSync(hood),
        ]
      : [],
  // Reading a hood makes it the known one, so rereading a hood that was left would bring it back.
  rereads: ({ hood }, state) => (hood === selectors.getKnownHood(state) ? actions.getTolviSync(hood) : undefined),
});

/**
 * Loads the pairing of a hood. Fields absent from the answer are stored as undefined, which
 * replaces a hob that is no longer paired.
 */
const getTolviSyncEpic = requestEpic('getTolviSyncEpic', {
  on: actions.getTolviSync,
  // No request is made in demo mode.
  call: (hood, state) => (demoSlice.selectors.getIsDemoMode(state) ? undefined : hobsMicroservice.getTolviSync(hood)),
  store: ({ payload }) => [
    actions.setSyncHob(payload?.tolvisync?.hob?.macAddress),
    actions.setTolviSyncStatus(payload?.tolvisync?.on),
    actions.setTolviSyncActivationStatus(payload?.activation?.on),
    actions.setSyncReading('read'),
  ],
  // What was read before stays in sight.
  onFailure: (_, _hood, state) => (selectors.getSyncReading(state) ? [] : [actions.setSyncReading('failed')]),
});

const setWatchdogEpic = defineEpic('setWatchdogEpic', actions.switchWatchdog, 'sideBySide', ({ payload }, state) => {
  const macAddress = getActiveApplianceId(state);
  if (!macAddress) return [];
  const value = payload ? '1' : '0';
  const wish = chooseSetting({ id: nanoid(), macAddress, name: HoodCommandParameters.fromWatchdog, value });
  // The flag normally changes with the hood's next report. If the hood already has the value, there won't be one.
  const isSo = getActiveApplianceLastShadowParameters(state)?.fromWatchdog?.parNewVal === value;
  // With '1' already reported, switching on sets the flag here as well; otherwise the wish alone
  // is enough.
  return isSo ? [wish, actions.setWatchdogAction(payload)] : [wish];
});

const readWatchdogEpic = requestEpic('readWatchdogEpic', {
  on: actions.readWatchdog,
  call: (_, state) => utilityMicroService.retrieveWatchdogStatus(getActiveApplianceId(state) ?? ''),
  // Only a positive answer is stored, so this can raise the flag but not lower it.
  store: ({ payload }) => (payload ? actions.setWatchdogAction(true) : undefined),
});

export const hoodEpics = [sendCommandHoodEpic, setTolviSyncEpic, getTolviSyncEpic, setWatchdogEpic, readWatchdogEpic];
