import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { useNotification } from '@/notifications/useNotification';
import { useFavouriteChange } from '@/programs/favourites/useFavouriteChange';
import { programsSlice } from '@/programs/state/programsSlice';
import { getOvenStartCommandPayload } from '../../ovenPayloads';
import { useProgramTitle } from '../useProgramTitle';

const { actions, selectors } = programsSlice;

/** Adds and removes favourites in a list of programs. A program is saved with its default name and settings. */
export function useFavouriteToggle() {
  const macAddress = useMacAddress();
  const applianceType = useAppSelector(getActiveApplianceType);
  const favourites = useAppSelector(selectors.getFavoriteCommands);
  const titleOf = useProgramTitle();
  const { toastMessageV2 } = useNotification();
  const { submit, isSaving, hasFailed } = useFavouriteChange('favourite', () => {});
  const [changing, setChanging] = useState<readonly string[]>([]);

  const tellFailure = useEffectEvent(() => toastMessageV2('', { text: translate('FAVOURITES.NOT_REMOVED') }));
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  const favouriteOf = ({ programName }: CommandDefinition) =>
    favourites.find(({ command }) => command?.programName === programName);

  function toggle(program: CommandDefinition) {
    const { parameters, ancillaryParameters, programName } = program;
    const favourite = favouriteOf(program);
    // Other programs can be changed at the same time. For this one, the result isn't in the list yet.
    const pending = isSaving ? changing : [];
    if (!programName || pending.includes(programName)) return;
    setChanging([...pending, programName]);
    if (favourite?.id) submit(actions.deleteFavoriteCommand({ commandId: favourite.id, goBack: false }));
    if (favourite || !parameters || !applianceType) return;
    const start = getOvenStartCommandPayload(macAddress, 'startProgram', parameters, ancillaryParameters, programName);
    const command = { ...start, applianceType };
    submit(actions.createFavoriteCommand({ command: { command }, favoriteName: titleOf(program) }));
  }

  return { favouriteOf, toggle };
}
