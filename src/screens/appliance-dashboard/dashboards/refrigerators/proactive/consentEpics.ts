import type { Action } from '@reduxjs/toolkit';
import { catchError, concat, defaultIfEmpty, map, mergeMap, throwError } from 'rxjs';
import { AsyncStorageKeys as keys } from '@/app/core/AsyncStorageKeys';
import { defineEpic, silently } from '@/app/core/defineEpic';
import type { ActionCreator } from '@/app/core/defineSlice';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { httpClients } from '@/services/httpClients';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { ModePrivacy } from './model/modes';

const { actions, selectors } = refrigeratorSlice;
const NO_CHOICE: ModePrivacy = {};

const write = (key: string, value: unknown) => silently(ObservableStorage.getInstance().setItem(key, value));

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

const writer = <Value>(name: string, on: ActionCreator<Value>, key: string) =>
  defineEpic(name, on, 'inTurn', ({ payload }) => write(key, payload));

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

  /** If the account hasn't stored the consent, it's reset on the device, as the next start would treat it as given. */
  defineEpic(
    'sendProfileTemperaturePrivacyEpic',
    actions.sendProfileTemperaturePrivacy,
    'latest',
    ({ payload: isGiven }, state) => {
      const key = keys.PRIVACY_TEMPERATURE_PROACTIVE;
      const sent = httpClients.authMicroservice
        .sendPrivacyAgreement({ allergicProfile: {}, privacyPolicy: { Special_consent_3__pc: isGiven } })
        .pipe(
          // Needed for the demo, where the request completes without a response.
          defaultIfEmpty(undefined),
          mergeMap(() => [actions.retrievePrivacyPolicyProactiveTemperature(), actions.storeConsentSend('done')]),
          catchError((error: unknown) =>
            concat(
              write(key, selectors.getPrivacyAgreement(state)),
              throwError(() => error),
            ),
          ),
        );
      return untilSessionEnds(concat([actions.storeConsentSend('waiting')], write(key, isGiven), sent));
    },
    { onFailure: () => [actions.storeConsentSend('failed')] },
  ),
];
