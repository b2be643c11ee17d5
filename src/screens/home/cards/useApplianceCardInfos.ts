import { weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { neverRests, portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isRefrigerator, isTV } from '@/appliances/model/ApplianceType';
import { isConnected } from '@/appliances/model/isConnected';
import type { Phase } from '@/appliances/model/phases/Phase';
import { getSeriesVersion } from '@/appliances/model/seriesVersion';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Portrait } from '@/media/appliances/model/Drawing';
import { mapPhaseToCardStatus, type WorkingState } from './model/mapPhaseToCardStatus';

const { getAppliance, getCommandsOf, getStatusOf } = appliancesSlice.selectors;

const gone: Portrait = { type: undefined, state: 'offline' };

/** Appliances that always run, such as refrigerators, aren't highlighted, so that started programs stand out. */
function workingStateOf({ type, state }: Portrait, phase: Phase | undefined): WorkingState {
  if (state === 'offline') return 'disabled';
  if (state === 'faulty') return 'danger';
  return state === 'working' && !neverRests(type) ? 'active' : mapPhaseToCardStatus(phase);
}

/** For a refrigerator, the dictionary's series version is more exact than the record's. It determines the doors. */
function pictured(appliance: Appliance, commands: ApplianceCommands | undefined): Appliance {
  if (!isRefrigerator(appliance.applianceTypeName)) return appliance;
  const told = getSeriesVersion(commands?.applianceModel?.attributes);
  return { ...appliance, seriesVersion: told ?? appliance.seriesVersion };
}

/** Memoized: each status message runs this selector for every card, though only one appliance has changed. */
const pictureOf = weakMapMemoize(
  (appliance?: Appliance, isOnline?: boolean, phase?: Phase, commands?: ApplianceCommands) => {
    const portrait = appliance ? portraitOf(pictured(appliance, commands), phase, isOnline) : gone;
    return { ...portrait, workingState: workingStateOf(portrait, phase) };
  },
);

function getPicture(state: AppState, macAddress: string) {
  const appliance = getAppliance(state, macAddress);
  const isOnline = appliance && isConnected(appliance);
  return pictureOf(appliance, isOnline, getStatusOf(state, macAddress), getCommandsOf(state, macAddress));
}

/** A card's data except its line of text, so that a new phase of the program only re-renders that line. */
export function useApplianceCardInfos(macAddress: string) {
  const type = useFromAppliance((appliance) => appliance?.applianceTypeName, macAddress);
  const name = useAppSelector((state) =>
    getApplianceLabel(getAppliance(state, macAddress), getCommandsOf(state, macAddress)),
  );
  const { workingState, ...portrait } = useAppSelector((state) => getPicture(state, macAddress), shallowEqual);
  const online = portrait.state !== 'offline';
  // A TV that is off is always offline. Its button stays enabled, as it explains how to switch the TV on.
  const disabledCard = !online && !isTV(type);
  return { name, type, portrait, workingState, online, disabledCard };
}
