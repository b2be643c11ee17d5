/*
 * Shows a single favourite from the route's params and lets a person start it, edit its reminder
 * or remove it. The params carry the favourite itself, while the appliance's type, its programs
 * and its reach come from the store and hooks. Starting joins the two: the program's current
 * definition is combined with the parameters that the favourite has stored. Removal runs through
 * useChange, which supplies the progress and failure shown here and leaves the page on success.
 */
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { localTimeOf } from '@/appliances/favourites/model/Reminder';
import { useChange } from '@/appliances/hooks/useChange';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getActiveApplianceApplianceTypeName, getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { programsSlice } from '@/programs/state/programsSlice';
import { FailureNote } from '../components/FailureNote';
import { useReach } from '../components/useReach';
import { usePlainStart } from '../components/usePlainStart';
import { commandTitle } from '../model/commandTitle';
import { valueFacts } from '../model/programFacts';
import { canDrive } from '../model/reach';

/** The types whose favourites can remind of themselves. */
const reminding = new Set<string | undefined>(['WM', 'WD', 'LC']);

/** One favourite: what it does, when it reminds of itself, and how to start it or part with it. */
export function FavouriteScreen() {
  // Only favourites lead here so far.
  const favourite: FavoriteCommand = useKuvRoute<'ProgramCycleDetails'>().params.selectedCommandValues;
  // Decides whether a reminder row appears at all. A type that isn't in the set, or isn't known,
  // shows neither the row with the schedule nor the one that says "off".
  const type = useAppSelector(getActiveApplianceApplianceTypeName);
  // May be undefined while the appliance's commands aren't there; the start button is then
  // disabled, but the reminder and the removal remain usable.
  const programs = useAppSelector((state) => getActiveApplianceCommands(state)?.startProgram);
  const isReachable = canDrive(useReach());
  // A start leads back to the dashboard instead of one page back, so the list of favourites isn't
  // left in between.
  const { start, isStarting } = usePlainStart(() =>
    NavigationService.popToFirsOrLastOccurrence(Screen.ApplianceDashboardWithTab),
  );
  // Covers the removal only. Once it's saved, the favourite no longer exists, so the page closes.
  const { submit, isSaving, hasFailed } = useChange({
    change: 'favourite',
    isLoading: useLoader('setFavoriteCommand'),
    onSaved: NavigationService.goBack,
  });

  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  const { command, reminder } = favourite;
  if (!command) return null;
  // Looked up by name among what the appliance offers now. A favourite whose program is no longer
  // offered can still be seen and removed, but not started.
  const program = programs?.[command.programName ?? ''];
  // Hands over the whole favourite, reminder included, as the reminder page fills its draft from
  // it.
  const editReminder = () => NavigationService.navigate('FavouriteReminder', { favourite });
  return (
    <PageFrame
      title={favourite.favouriteName || commandTitle(command)}
      subtitle={[commandTitle(command), valueFacts(command.parameters ?? {})].filter(Boolean).join(' · ')}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.START'),
          variant: 'primaryBrand',
          isDisabled: !isReachable || !program,
          isLoading: isStarting,
          // The origin marks the command as started from a favourite.
          onPress: () =>
            start({ definition: program, choices: command.parameters, origin: SendCommandOrigin.FavoriteProgram }),
          testID: 'start-favourite',
        },
      }}
    >
      <FailureNote isVisible={hasFailed} />
      <PageSection>
        {reminder && reminding.has(type) && (
          <ScheduleRow
            title={translate('APPLIANCE_DASHBOARD.REMINDER')}
            start={localTimeOf(reminder)}
            days={reminder.days ?? []}
            onPress={editReminder}
            testID="reminder"
          />
        )}
        <Item.Semantic
          isVisible={!reminder && reminding.has(type)}
          title={translate('APPLIANCE_DASHBOARD.REMINDER')}
          feedback={{ label: translate('APPLIANCE_DASHBOARD.OFF') }}
          leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
          interactionType="navigation"
          onPress={editReminder}
          testID="reminder"
        />
        <Item.Action
          title={translate('APPLIANCE_DASHBOARD.REMOVE_FAVOURITE')}
          iconMonochromeName="icon.cross.delete"
          variant="destructive"
          isDisabled={isSaving}
          onPress={() => submit(programsSlice.actions.deleteFavoriteCommand({ commandId: favourite.id ?? '' }))}
        />
      </PageSection>
    </PageFrame>
  );
}
