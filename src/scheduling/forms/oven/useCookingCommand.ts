import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isOV } from '@/appliances/model/ApplianceType';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCookingMinutes } from '@/screens/appliance-dashboard/dashboards/ovens/model/ovenMinutes';
import { getOVpayload } from '@/screens/appliance-dashboard/dashboards/ovens/ovenPayloads';
import type { CookingToSchedule } from '../model/delayedCooking';

export function cookingCommand(state: AppState, { lastProgram, finalPayload }: CookingToSchedule) {
  const oven = appliancesSlice.selectors.getActiveAppliance(state);
  const commands = getActiveApplianceCommands(state);
  const sent = finalPayload?.sendCommandPayload;
  // For an oven this is a delayed start that has failed, and whose time has passed meanwhile.
  const again = sent && isOV(oven?.applianceTypeName) ? withCookingMinutes(sent, commands) : sent;
  const ready = lastProgram?.command?.sendCommandPayload ?? again;
  if (ready || !oven || !lastProgram?.command?.programName) return ready;
  const options = getCurrentApplianceTypeOptions(state);
  return getOVpayload(lastProgram, 'startProgram', commands, oven, options);
}

/** The start command to delay: the one that was passed, else that of the last program. */
export function useCookingCommand(cooking: CookingToSchedule): CommandPayload | undefined {
  const store = useStore<AppState>();
  return useState(() => cookingCommand(store.getState(), cooking))[0];
}
