/*
 * Shows the lead's target temperature with controls for changing it, and applies each step to the
 * group's followers. The value, its limits and its waiting or failed state are all taken from the
 * lead, while the wish that is dispatched carries the list of members it is meant for. Nothing is
 * rendered while the lead's state or mode makes the temperature irrelevant.
 */
import { nanoid } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { SetTemperature, TemperatureControls } from '../../dashboard/TemperatureControls';
import type { TemperatureChange } from '../../model/acStates';
import { isTemperatureIgnored } from '../../model/statePresentation';
import { stepsFrom } from '../../model/temperatureSteps';
import { getShownAcState } from '../../state/acFacts';
import { getFollowers } from '../state/groupFacts';
import type { GroupProps } from './GroupProps';

const { actions, selectors } = appliancesSlice;

/**
 * The target temperature of the members that follow the group. Members that run a program of their own aren't changed.
 */
export function GroupTemperature({ groupId, lead }: GroupProps) {
  const dispatch = useAppDispatch();
  const { value, state } = useSetting('tempSel', lead);
  // Compared by content, since the mapping returns a new array on each run.
  const members = useAppSelector((store) => getFollowers(store).map(({ macAddress }) => macAddress), shallowEqual);
  const machMode = useParameter('machMode', lead);
  const isIgnored = useAppSelector((store) => isTemperatureIgnored(getShownAcState(store, lead), machMode));
  const definition = useAppSelector(
    (store) => selectors.getCommandsOf(store, lead)?.settings?.setParameters?.parameters?.tempSel,
  );
  // Has to stay below the hooks, because React needs them to run in the same order on every
  // render.
  if (isIgnored) return null;

  const { next, limitTo } = stepsFrom(value, definition);
  // The new value is sent as a string: if the step leads to 23, the wish holds '23'. Each press
  // gets an id of its own, so two wishes for the same value can still be told apart.
  function step(change: TemperatureChange) {
    const wish = { id: nanoid(), macAddress: lead, name: 'tempSel', value: String(next(change)) };
    dispatch(actions.chooseSetting({ ...wish, group: { groupId, members } }));
  }

  return (
    <TemperatureControls onStep={step} obstacleTo={limitTo} hasFailed={state === 'failed'}>
      <SetTemperature value={value} isWaiting={state === 'waiting'} />
    </TemperatureControls>
  );
}
