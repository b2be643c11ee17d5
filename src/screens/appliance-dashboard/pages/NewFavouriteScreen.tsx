/*
 * Saves a program of the active appliance as a favourite under a name of the person's choice. The
 * route names the program, and its definition comes from the store. The command to keep is built
 * from that definition, with the name as the only thing to fill in. Saving runs through useChange
 * and then shows the list of favourites.
 */
import { useState } from 'react';
import { Inputs } from '@/_shared/design-system/components/input/Inputs';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useChange } from '@/appliances/hooks/useChange';
import { CommandName } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { programsSlice } from '@/programs/state/programsSlice';
import { FailureNote } from '../components/FailureNote';

/** Gives a program a name, under which it's kept. */
export function NewFavouriteScreen() {
  const { programName } = useKuvRoute<'NewFavourite'>().params;
  // Undefined if the appliance has no commands yet or doesn't offer the program.
  const program = useAppSelector((state) => getActiveApplianceCommands(state)?.startProgram?.[programName]);
  // Suggests the program's translated name. The initializer runs on the first render only, so
  // later updates of the program don't overwrite what was typed.
  const [favoriteName, setName] = useState(() => translate(program?.prStr ?? programName));
  const { submit, isSaving, hasFailed } = useChange({
    change: 'favourite',
    isLoading: useLoader('setFavoriteCommand'),
    // Replaces this page, so going back from the list doesn't lead to the finished form.
    onSaved: () => NavigationService.replace('Favourites'),
  });
  // Placed after the hooks, whose order must not change, and before the definition is read.
  if (!program) return null;

  // The values are fixed now, with the choices of a plain start, and the ancillary ones go along
  // separately. The favourite thus holds a complete command and not just the program's name.
  const { parameters, ancillaryParameters } = program;
  const command = {
    commandName: CommandName.startProgram,
    programName,
    parameters: commandValues(parameters, { choices: plainStartChoices(program) }),
    ancillaryParameters: ancillaryValues(ancillaryParameters),
  };
  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.NEW_FAVOURITE')}
      subtitle={translate(program.prStr ?? programName)}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.SAVE'),
          variant: 'primaryBrand',
          isDisabled: favoriteName.trim() === '',
          isLoading: isSaving,
          // The name is trimmed here as in the check that disables the button, so a name of spaces
          // can't be saved.
          onPress: () =>
            submit(
              programsSlice.actions.createFavoriteCommand({ command: { command }, favoriteName: favoriteName.trim() }),
            ),
          testID: 'save',
        },
      }}
    >
      <FailureNote isVisible={hasFailed} />
      <Inputs.TextField
        label={translate('APPLIANCE_DASHBOARD.FAVOURITE_NAME')}
        value={favoriteName}
        onChange={setName}
        maxLength={60}
        returnKeyType="done"
        testID="name"
      />
    </PageFrame>
  );
}
