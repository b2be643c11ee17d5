/*
 * Turns the current location access into an explanation and a button that offers the matching way
 * out. remedyFor decides between asking, the app's settings and the location settings, and the
 * text, the label and the dispatched action all follow from its answer and the platform. Pressing
 * the button also changes an input of that decision, so the next render may offer something else.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Platform } from 'react-native';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { utilsSlice } from '@/services/state/utilsSlice';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { isIos14 } from '../isIos14';
import { remedyFor, REQUEST } from '../model/locationAccess';

const { actions, selectors } = refrigeratorSlice;

type Remedy = ReturnType<typeof remedyFor>;

/**
 * Returns a text key, not a translated text. Switched-off location is tested first because its
 * text is the same on each platform. On iOS, asking and going to the settings share one text,
 * which depends on the system version instead.
 */
function textOf(remedy: Remedy) {
  if (remedy === 'locationSettings') return 'REF.PROACTIVE.LOCATION_OFF';
  if (Platform.OS === 'web') return remedy === 'ask' ? 'REF.PROACTIVE.BROWSER_ASKS' : 'REF.PROACTIVE.BROWSER_SETTINGS';
  if (Platform.OS === 'ios')
    return isIos14() ? 'REF.PROFILE_HABIT.LOCATION_PERMISSION_IOS_14' : 'REF.PROFILE_HABIT.LOCATION_PERMISSION_IOS';
  return remedy === 'ask'
    ? 'REF.PROFILE_HABIT.LOCATION_PERMISSION_ANDROID'
    : 'REF.PROFILE_HABIT.LOCATION_PERMISSION_GO_SETTING_ANDROID';
}

/** The explanation of why the location can't be used, and the button that fixes it. */
export function useLocationRemedy(ask: Action = actions.checkProfileHabitPermission(REQUEST.checkAndAsk)) {
  const dispatch = useAppDispatch();
  // This is local state, so a newly mounted page starts as if nobody had been asked.
  const [hasAsked, setHasAsked] = useState(false);
  const remedy = remedyFor(useAppSelector(selectors.getLocationAccess), hasAsked);
  // A web page can't open the browser's settings.
  const opensSettings = remedy !== 'ask' && Platform.OS !== 'web';
  const { openSettings, openLocationSettings } = utilsSlice.actions;

  // On the web with the remedy 'appSettings', opensSettings is false and the remedy isn't 'ask',
  // so the label is "try again" and a press dispatches the ask action once more.
  const button: ButtonRecord = {
    label: translate(
      opensSettings
        ? 'GLOBALS.GENERAL.GO_TO_MY_SETTINGS'
        : remedy === 'ask'
          ? 'REF.PROACTIVE.ALLOW_LOCATION'
          : 'GLOBALS.GENERAL.TRY_AGAIN',
    ),
    onPress() {
      setHasAsked(true);
      if (opensSettings) dispatch(remedy === 'appSettings' ? openSettings() : openLocationSettings());
      else dispatch(ask);
    },
  };
  // The description still has to be translated by the caller, whereas the button's label already
  // is.
  return { remedy, description: textOf(remedy), button } as const;
}
