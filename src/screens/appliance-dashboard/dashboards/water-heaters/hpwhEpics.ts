import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hpwhSlice } from './state/hpwhSlice';

export const hpwhEpics = [
  /** After a failed command the heater shows its own values again. Other heaters keep what was chosen for them. */
  defineEpic('takeBackEcoChoice', appliancesSlice.actions.commandFailed, 'sideBySide', ({ payload }, state) => {
    const { [payload.macAddress]: choice, ...others } = hpwhSlice.selectors.getHpwhEcoParams(state);
    return choice ? [hpwhSlice.actions.storeHpwhEcoParams(others)] : [];
  }),
];
