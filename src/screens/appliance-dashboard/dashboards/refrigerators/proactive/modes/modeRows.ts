/*
 * Describes the shopping, weather and habits modes in one table, so that pages can treat them
 * alike. A row's select turns the slice's differing flags into a ModeSetting, and its save turns
 * such a setting back into the action that stores it. useModesStatus dispatches the read actions.
 * Nothing here dispatches by itself.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type { AppState } from '@/app/core/AppState';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { ProactiveTemperatureMyHabitsStatus, RadioMode, SECTION_NAME } from '../model/modes';
import type { ProactivePictureName } from '../model/pictures';

const { actions, selectors } = refrigeratorSlice;

/** A common format for the three modes. */
export interface ModeSetting {
  isOn: boolean;
  radioMode: RadioMode;
  /** "HH:mm", for a mode with a scheduled time. */
  time?: string;
}

interface ModeRow {
  icon: AnyIcon;
  picture: ProactivePictureName;
  /** Text keys. */
  title: string;
  summary: string;
  description: string;
  /**
   * A ready action and not a creator: it is built once when the module loads, and the same object
   * is dispatched again on a retry.
   */
  read: Action;
  select: (state: AppState) => ModeSetting;
  save: (setting: ModeSetting, macAddress: string, state: AppState) => Action;
}

const { AUTOMATIC, MANUAL } = RadioMode;
const { ON, AUTO, OFF } = ProactiveTemperatureMyHabitsStatus;
const USUAL_TIME = '17:30';

export const modeRows: Record<SECTION_NAME, ModeRow> = {
  SHOPPING: {
    icon: 'icon.cool.cart',
    picture: 'proactive-shopping',
    title: 'REF.PROACTIVE.SHOPPING.TITLE',
    summary: 'REF.PROACTIVE.SHOPPING.SUMMARY',
    description: 'REF.PROACTIVE.SHOPPING.DESCRIPTION',
    read: actions.retrieveProfileHabit(),
    select: (state) => ({
      isOn: selectors.isProactiveTemperatureShoppingBasedEnabled(state),
      radioMode: selectors.isAutomaticProactiveTemperatureEnable(state) ? AUTOMATIC : MANUAL,
    }),
    // The stored profile is spread before the two flags, so the new setting wins while the places
    // and days of the profile are sent along unchanged. This is the one row whose save needs the
    // state.
    save: ({ isOn, radioMode }, macAddress, state) =>
      actions.saveProfileHabitInfo({
        macAddress,
        ...selectors.habitProfileInfo(state),
        enabled: isOn,
        automaticProactiveTemperature: radioMode === AUTOMATIC,
      }),
  },
  WEATHER: {
    icon: 'icon.cross.sun',
    picture: 'proactive-weather',
    title: 'REF.PROACTIVE.WEATHER.TITLE',
    summary: 'REF.PROACTIVE.WEATHER.SUMMARY',
    description: 'REF.PROACTIVE.WEATHER.DESCRIPTION',
    read: actions.retrieveProactiveTemperatureModes(),
    // The service's flag is the reverse of the one for habits: here manual is read, there
    // automatic.
    select(state) {
      const { enabled, manual } = selectors.getAllProactiveTemperature(state).weather;
      return { isOn: enabled, radioMode: manual ? MANUAL : AUTOMATIC };
    },
    save: ({ isOn, radioMode }, macAddress) =>
      actions.saveProactiveTemperatureWeatherMode({ macAddress, enabled: isOn, manual: radioMode === MANUAL }),
  },
  HABITS: {
    icon: 'icon.cross.time',
    picture: 'proactive-habits',
    title: 'REF.PROACTIVE.HABITS.TITLE',
    summary: 'REF.PROACTIVE.HABITS.SUMMARY',
    description: 'REF.PROACTIVE.HABITS.DESCRIPTION',
    read: actions.retrieveProactiveTemperatureHabitsModes(),
    select(state) {
      const { enabled, automatic, scheduledTime } = selectors.getAllProactiveTemperature(state).habits;
      // An empty time also falls back to 17:30, as || is used and not a default value.
      return { isOn: enabled, radioMode: automatic ? AUTOMATIC : MANUAL, time: scheduledTime || USUAL_TIME };
    },
    // Switch and radio choice merge into one status: on with AUTOMATIC gives AUTO, on with MANUAL
    // gives ON, and off gives OFF for both. The radio choice is thus not part of what is sent for
    // a mode that is off.
    save({ isOn, radioMode, time = USUAL_TIME }, macAddress) {
      const whenOn = radioMode === AUTOMATIC ? AUTO : ON;
      return actions.setProactiveTemperatureHabitsMode({
        macAddress,
        status: isOn ? whenOn : OFF,
        scheduledLocalTimeForCron: time,
      });
    },
  },
};
