/*
 * Finds the command to propose on a dryer for the load of a washer. The route tells whether to
 * look and perhaps which washer, and a selector then derives the program's name from the state of
 * both appliances. If the washer's commands aren't in the store, an effect requests them, and the
 * selector decides once they arrive or the request has failed.
 */
import { useEffect } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ownCommand } from '@/programs/engine/model/commands/getMappedCommand';
import { isOccupied } from '../model/runningCycle';
import { dryingProgramFor, hasBeenDried } from '../model/shelfCommands';
import type { DashboardFacts } from '../state/dashboardFacts';

const { actions, selectors } = appliancesSlice;
const { getAppliance, getAppliances, getCommandsOf, getProgramRequestOf, getStatusOf } = selectors;

/** Not every notice tells the washer. It's clear where there is only one. */
function onlyWasher(state: AppState) {
  // Only the type 'WM' counts. With none or two of them the washer stays open, and nothing is
  // proposed.
  const washers = Object.values(getAppliances(state)).filter(({ applianceTypeName }) => applianceTypeName === 'WM');
  return washers.length === 1 ? washers[0]?.macAddress : undefined;
}

/** The suggested program for the load that was just washed, if the dryer was opened from the washer's notification. */
export function useDryingProposal({ applianceType, macAddress }: DashboardFacts) {
  const dispatch = useAppDispatch();
  const { syncCycle, washerId } = useKuvRoute<'ApplianceDashboard'>().params;
  // If this is false, `washer` is empty, which also keeps the effect from requesting commands.
  const isAsked = !!syncCycle && applianceType === 'TD';
  const washer = useAppSelector((state) => (isAsked && (washerId || onlyWasher(state))) || '');
  const programs = useAppSelector(getStartProgram);
  // The selector returns a string, so the component renders again only when the proposed name
  // changes, although the time is read on each run.
  const name = useAppSelector((state) => {
    const [appliance, washes] = [getAppliance(state, washer), getCommandsOf(state, washer)?.startProgram];
    // Waiting for the commands or a failure avoids a proposal that changes as soon as they arrive.
    const isKnown = washes ?? getProgramRequestOf(state, washer) === 'failed';
    // At work again, the washer has the next load in it.
    if (!appliance || !isKnown || isOccupied(getStatusOf(state, washer))) return undefined;
    if (hasBeenDried(appliance, getAppliance(state, macAddress))) return undefined;
    return dryingProgramFor(appliance, washes, programs, Date.now());
  });

  const isMissing = useAppSelector((state) => !!washer && !getCommandsOf(state, washer));
  useEffect(() => {
    // After a failed request `isMissing` stays true, so the effect doesn't run again and send it
    // in a loop.
    if (isMissing) dispatch(actions.retrieveApplianceCommands(washer));
  }, [dispatch, isMissing, washer]);
  return name ? { command: ownCommand(name, programs?.[name]) } : undefined;
}
