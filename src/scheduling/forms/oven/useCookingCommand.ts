import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getOVpayload } from '@/screens/appliance-dashboard/dashboards/ovens/ovenPayloads';
import type { CookingToSchedule } from '../model/delayedCooking';

function commandOf(state: AppState, { lastProgram, finalPayload }: CookingToSchedule) {
  const ready = lastProgram?.command?.sendCommandPayload ?? finalPayload?.sendCommandPayload;
  const oven = appliancesSlice.selectors.getActiveAppliance(state);
  if (ready || !oven || !lastProgram?.command?.programName) return ready;
  const options = getCurrentApplianceTypeOptions(state);
  return getOVpayload(lastProgram, 'startProgram', getActiveApplianceCommands(state), oven, options);
}

/** The start command to delay: the one that was passed, else that of the last program. */
export function useCookingCommand(cooking: CookingToSchedule): CommandPayload | undefined {
  const store = useStore<AppState>();
  return useState(() => commandOf(store.getState(), cooking))[0];
}
