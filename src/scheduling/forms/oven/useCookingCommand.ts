import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { commandRequest } from '@/appliances/commandRequest';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import type { CookingToSchedule } from '../model/delayedCooking';

function commandOf(state: AppState, macAddress: string, { lastProgram, finalPayload }: CookingToSchedule) {
  const { programName, parameters: choices, sendCommandPayload } = lastProgram?.command ?? {};
  const ready = sendCommandPayload ?? finalPayload?.sendCommandPayload;
  if (ready || !programName) return ready;
  const definition = getStartProgram(state)?.[programName];
  return commandRequest(state, macAddress, 'startProgram', { definition, programName, choices })?.sendCommandPayload;
}

/** The start that is to be delayed: one that has been prepared, else the last program once more. */
export function useCookingCommand(macAddress: string, cooking: CookingToSchedule): CommandPayload | undefined {
  const store = useStore<AppState>();
  return useState(() => commandOf(store.getState(), macAddress, cooking))[0];
}
