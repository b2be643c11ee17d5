/*
 * Finds the favourite that belongs to a program and adds or removes it by a dispatched change.
 * `changeOf` decides between deleting and creating by what `favouriteOf` finds, and `toggle` sends
 * the result and waits for the outcome. The favourites aren't edited here: their new state arrives
 * through the selector.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { failureText } from '@/_shared/blocks/change/failureText';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { isFailure, sendChange } from '@/app/frame/sendChange';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { useNotification } from '@/notifications/useNotification';
import { programsSlice } from '@/programs/state/programsSlice';
import { getOvenStartCommandPayload } from '../../ovenPayloads';
import { useProgramTitle } from '../useProgramTitle';

const { actions, selectors } = programsSlice;

/** Adds and removes favourites in a list of programs. A program is saved with its default name and settings. */
export function useFavouriteToggle() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const applianceType = useAppSelector(getActiveApplianceType);
  const favourites = useAppSelector(selectors.getFavoriteCommands);
  const titleOf = useProgramTitle();
  const { toastMessageV2 } = useNotification();
  /** The programs whose change isn't in the list yet. */
  const [changing, setChanging] = useState<readonly string[]>([]);

  // Matched by the program's name alone, so a favourite with other settings counts as well. If
  // several have the same name, the first one is found.
  const favouriteOf = ({ programName }: CommandDefinition) =>
    favourites.find(({ command }) => command?.programName === programName);

  function changeOf(program: CommandDefinition): Action | undefined {
    const { parameters, ancillaryParameters, programName } = program;
    const favourite = favouriteOf(program);
    if (favourite?.id) return actions.deleteFavoriteCommand({ commandId: favourite.id, goBack: false });
    // A favourite without an id can't be deleted, and creating it again would double it, so
    // nothing is sent. The same holds if the parameters, the name or the appliance type is
    // missing.
    if (favourite || !parameters || !programName || !applianceType) return undefined;
    const start = getOvenStartCommandPayload(macAddress, 'startProgram', parameters, ancillaryParameters, programName);
    return actions.createFavoriteCommand({
      command: { command: { ...start, applianceType } },
      favoriteName: titleOf(program),
    });
  }

  async function toggle(program: CommandDefinition) {
    const { programName = '' } = program;
    const change = changeOf(program);
    // A second tap during a change would still find the old list and send the same change again.
    // Other programs can be changed meanwhile.
    if (!change || changing.includes(programName)) return;
    setChanging((names) => [...names, programName]);
    const isAccepted = await dispatch(sendChange(change));
    // The update starts from the latest names, because `changing` from before the wait may be out
    // of date if another program was toggled. The name is released before the result is examined,
    // so a failed change can be tried again.
    setChanging((names) => names.filter((name) => name !== programName));
    if (isFailure(isAccepted)) toastMessageV2('', { text: failureText(isAccepted) });
  }

  return { favouriteOf, toggle };
}
