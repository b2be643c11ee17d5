import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useChange } from '@/appliances/hooks/useChange';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getActiveApplianceApplianceTypeName, getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { programsSlice } from '@/programs/state/programsSlice';
import { FailureNote } from '../components/FailureNote';
import { useReach } from '../components/useReach';
import { useSendCommand } from '../components/useSendCommand';
import { commandTitle } from '../model/commandTitle';
import { DashboardPage } from '../model/pages';
import { valueFacts } from '../model/programFacts';
import { canDrive } from '../model/reach';
import { reminderText } from '../model/reminderText';

/** The types whose favourites can remind of themselves. */
const reminding = new Set<string | undefined>(['WM', 'WD', 'LC']);

/** One favourite: what it does, when it reminds of itself, and how to start it or part with it. */
export function FavouriteScreen() {
  const { selectedCommandValues: favourite } = useKuvRoute<{ selectedCommandValues: FavoriteCommand }>().params;
  const type = useAppSelector(getActiveApplianceApplianceTypeName);
  const programs = useAppSelector((state) => getActiveApplianceCommands(state)?.startProgram);
  const isReachable = canDrive(useReach());
  const send = useSendCommand();
  const { submit, isSaving, hasFailed } = useChange({
    change: 'favourite',
    isLoading: useLoader('setFavoriteCommand'),
    onSaved: NavigationService.goBack,
  });

  const command = favourite?.command;
  if (!command) return null;
  const program = programs?.[command.programName ?? ''];
  const start = () => {
    send('startProgram', { program, choices: command.parameters, origin: SendCommandOrigin.FavoriteProgram });
    NavigationService.popToFirsOrLastOccurrence(Screen.ApplianceDashboardWithTab);
  };
  return (
    <PageFrame
      title={favourite.favouriteName || commandTitle(command)}
      subtitle={[commandTitle(command), valueFacts(command.parameters ?? {})].filter(Boolean).join(' · ')}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.START'),
          variant: 'primaryBrand',
          isDisabled: !isReachable || !program,
          onPress: start,
          testID: 'start-favourite',
        },
      }}
    >
      <FailureNote isVisible={hasFailed} />
      <PageSection>
        <Item.Semantic
          isVisible={reminding.has(type)}
          title={translate('APPLIANCE_DASHBOARD.REMINDER')}
          description={favourite.reminder && reminderText(favourite.reminder)}
          feedback={favourite.reminder ? undefined : { label: translate('APPLIANCE_DASHBOARD.OFF') }}
          leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
          interactionType="navigation"
          onPress={() => NavigationService.navigate(DashboardPage.FavouriteReminder, { favourite })}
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
