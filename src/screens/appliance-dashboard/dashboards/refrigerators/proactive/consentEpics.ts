/*
 * Keeps the consents in the device's storage in step with the state. Readers answer a retrieve
 * action by loading one key and dispatching its value, and writers store the payload of a consent
 * action under its key. The consent for the personal temperature takes a longer way: it goes to
 * the account first, then to the device, and reaches the state through its reader.
 */
import type { Action } from '@reduxjs/toolkit';
import { concat, defaultIfEmpty, map, mergeMap, of } from 'rxjs';
import { AsyncStorageKeys as keys } from '@/app/core/AsyncStorageKeys';
import { defineEpic, silently } from '@/app/core/defineEpic';
import type { ActionCreator } from '@/app/core/defineSlice';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { ModePrivacy } from './model/modes';

const { actions } = refrigeratorSlice;
/**
 * Stands for a mode without a stored record, so the state gets an empty object instead of null.
 */
const NO_CHOICE: ModePrivacy = {};

const write = (key: string, value: unknown) => silently(ObservableStorage.getInstance().setItem(key, value));

/**
 * Builds an epic that loads one key as JSON. A missing or empty text is parsed as 'null' and so
 * becomes the absent value, as does a stored null. The ?? operator matters for booleans: a stored
 * 'false' parses to false and is passed on as it is.
 */
const reader = <Value>(
  name: string,
  on: ActionCreator<void>,
  key: string,
  store: (value: Value) => Action,
  absent: Value,
) =>
  defineEpic(name, on, 'latest', () =>
    ObservableStorage.getInstance()
      .getItem(key)
      .pipe(map((text) => store((JSON.parse(text || 'null') as Value | null) ?? absent))),
  );

/**
 * Writes are handled in turn, unlike the reads, so that two quick changes are stored in the order
 * in which they were made and the last one stays.
 */
const writer = <Value>(name: string, on: ActionCreator<Value>, key: string) =>
  defineEpic(name, on, 'inTurn', ({ payload }) => write(key, payload));

/**
 * The shopping consent uses the same action for loading and for agreeing, so a loaded value is
 * also written back to its key. Habits and weather have separate actions for loaded values, which
 * their writers don't listen to.
 */
export const consentEpics = [
  reader(
    'proactiveTemperatureGeolocalPermissionEpic',
    actions.retrieveProactiveTemperatureGeolocalPermission,
    keys.LOCATION_ONCE_ALLOWED,
    actions.storeAllowedGeolocalPermission,
    false,
  ),
  reader(
    'proactiveTemperaturePrivacyEpic',
    actions.retrieveProactiveTemperaturePrivacy,
    keys.PROACTIVE_TEMPERATURE_PRIVACY,
    actions.setProactiveTemperaturePrivacy,
    false,
  ),
  reader(
    'proactiveTemperatureHabitsPrivacyEpic',
    actions.retrieveProactiveTemperatureHabitsPrivacy,
    keys.PROACTIVE_HABITS_PRIVACY,
    actions.storeSavedHabitsPrivacyPreferences,
    NO_CHOICE,
  ),
  reader(
    'proactiveTemperatureWeatherPrivacyEpic',
    actions.retrieveProactiveTemperatureWeatherPrivacy,
    keys.PROACTIVE_WEATHER_PRIVACY,
    actions.storeSavedWeatherPrivacyPreferences,
    NO_CHOICE,
  ),
  reader(
    'retrievePrivacyPolicyProactiveTemperatureEpic',
    actions.retrievePrivacyPolicyProactiveTemperature,
    keys.PRIVACY_TEMPERATURE_PROACTIVE,
    actions.storePrivacyAgreement,
    false,
  ),

  writer('keepProactivePrivacyEpic', actions.setProactiveTemperaturePrivacy, keys.PROACTIVE_TEMPERATURE_PRIVACY),
  writer('keepHabitsPrivacyEpic', actions.storeProactiveTemperatureHabitsPrivacy, keys.PROACTIVE_HABITS_PRIVACY),
  writer('keepWeatherPrivacyEpic', actions.storeProactiveTemperatureWeatherPrivacy, keys.PROACTIVE_WEATHER_PRIVACY),

  /** Only stored on the device once the account has it, as the next start would treat it as given. */
  requestEpic('sendProfileTemperaturePrivacyEpic', {
    on: actions.sendProfileTemperaturePrivacy,
    // If the request fails, mergeMap isn't reached and the stored value stays as it was. With
    // concat, the answer is only passed on after the write has completed.
    call: (isGiven) =>
      httpClients.authMicroservice
        .sendPrivacyAgreement({ allergicProfile: {}, privacyPolicy: { Special_consent_3__pc: isGiven } })
        .pipe(
          // Needed for the demo, where the request completes without a response.
          defaultIfEmpty({ status: 200, data: undefined }),
          mergeMap((answer) => concat(write(keys.PRIVACY_TEMPERATURE_PROACTIVE, isGiven), of(answer))),
        ),
    // The value isn't taken from the request but read back from the device, which works because
    // the write has finished by then. The reader for this key then dispatches
    // storePrivacyAgreement.
    store: () => actions.retrievePrivacyPolicyProactiveTemperature(),
  }),
];
