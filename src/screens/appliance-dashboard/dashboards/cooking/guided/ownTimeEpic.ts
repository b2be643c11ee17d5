import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions, selectors } = appliancesSlice;

/**
 * Saves a person's own duration. The cloud reads it from the oven, so the request waits until the oven has accepted the
 * program.
 */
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
