import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions, selectors } = appliancesSlice;

/** The cloud takes a person's own time from the oven, so it's told once the oven has the program. */
export const ownTimeEpic = defineEpic(
  'keepOwnGuidedTime',
  actions.commandAccepted,
  'sideBySide',
  ({ payload }, state) => {
    const { macAddress, command } = payload;
    const guidedCookingSelection = command.ancillaryParameters?.guidedCookingSelection;
    if (typeof guidedCookingSelection !== 'string' || macAddress !== selectors.getActiveApplianceId(state))
      return undefined;
    return [recipesSlice.actions.updateHabitDurationAction({ guidedCookingSelection, category: 'programs' })];
  },
);
