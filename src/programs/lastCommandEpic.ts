import { defineEpic } from '@/app/core/defineEpic';
import { isWashing } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from './state/programsSlice';

/** For laundry and dishes only a start counts, as a pause or a new setting doesn't replace the running program. */
export const lastCommandEpic = defineEpic(
  'keepLastCommand',
  appliancesSlice.actions.commandAccepted,
  'sideBySide',
  ({ payload }) => {
    const { applianceType, commandName } = payload.command;
    const isKept = commandName === 'startProgram' || !isWashing(applianceType);
    return isKept ? [programsSlice.actions.storeApplianceLastCommandSent(payload)] : [];
  },
);
