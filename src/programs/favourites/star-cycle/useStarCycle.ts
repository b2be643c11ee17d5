/*
 * Compares the star cycle that the appliance reports with the one that was asked for, and sends a
 * new one on request. `choose` stores the selection, finds a slot that differs and sends all slots
 * under that slot's name. The hook then follows the stage of that one setting until the reported
 * cycle matches the wanted one. Changes from the detail screen are kept apart in the store and
 * offered as `changed`.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ProgramCommand } from '../../engine/model/ProgramCommand';
import { paramsChanged } from '../../model/paramsChanged';
import { getStarCycle, type StarCycle } from './model/getStarCycle';
import { starSettings, toStarCycle, type StarSelection } from './model/starSlots';

const { actions, selectors } = appliancesSlice;

/**
 * One shared object, as a new `{}` in the selector would count as a changed result and cause
 * needless renders.
 */
const NO_OPTIONS = {};

/** The star cycle as the appliance reports it, and the way to give it another. */
export function useStarCycle() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const star = useFromAppliance(getStarCycle);
  const options = useAppSelector(
    (state) => getActiveApplianceCommands(state)?.options ?? getCurrentApplianceTypeOptions(state) ?? NO_OPTIONS,
  );
  const selection = useAppSelector(selectors.getStarCycleParams) as StarSelection | undefined;
  const updated = useAppSelector(selectors.getUpdatedStarCycle) as ProgramCommand | undefined;
  const changed = updated && toStarCycle(updated.command, options);
  // All slots are sent in one command, so the state of one changed slot tells whether the command has succeeded.
  const [sent, setSent] = useState<{ name: string; wanted: StarCycle }>();
  // Undefined until `choose` has sent something from this mounted hook, so neither waiting nor
  // failure is shown before that.
  const stage = useAppSelector((state) => sent && selectors.getWishOf(state, macAddress, sent.name)?.stage);

  function choose(wanted: StarCycle, chosen: StarSelection) {
    // Stored before the comparison: two favourites may have equal values, and then the selection
    // is all that changes.
    dispatch(actions.setStarCycleParams(chosen));
    const [choices, reported] = [starSettings(wanted), starSettings(star)];
    // A slot that isn't reported counts as '0', the value that `toStarCycle` gives to unset ones.
    // So a wanted `opt1Fav` of '0' is no difference, while `tempFav` '60' against a reported '40'
    // is.
    const differing = Object.entries(choices).find(([name, value]) => value !== (reported[name] ?? '0'));
    // Without a difference this also clears the former request, so an earlier failure no longer
    // shows.
    setSent(differing && { name: differing[0], wanted });
    if (!differing) return;
    const [name, value] = differing;
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name, value, details: { choices } }));
  }

  // A matching report ends the request whatever its stage, so a failure disappears too once the
  // appliance has the wanted values.
  const isOpen = !!stage && paramsChanged(sent?.wanted, star);
  return {
    star,
    options,
    selection,
    choose,
    /** The changes made on the detail screen; undefined once the appliance reports them. */
    changed: changed?.prStr === star.prStr && paramsChanged(changed, star) ? changed : undefined,
    forgetChanges: () => void dispatch(actions.updateStarCycle(undefined)),
    isWaiting: isOpen && stage !== 'failed',
    hasFailed: isOpen && stage === 'failed',
  };
}
