import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from './state/programsSlice';

export const lastCommandEpic = defineEpic(
  'keepLastCommand',
  appliancesSlice.actions.commandAccepted,
  'sideBySide',
  ({ payload }) => [programsSlice.actions.storeApplianceLastCommandSent(payload)],
);
