/*
 * Shows one program with its settings, to start, apply, schedule or keep as a favourite. The outer
 * component settles which program is meant, from the route or from the unit, and shows a
 * substitute page until the unit's programs include it. The inner one holds the edited selection,
 * which feeds the search for a matching favourite, the start and the schedule alike.
 */
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useIsSeen } from '@/_shared/design-system/components/taps/Shield';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useSetting } from '@/appliances/hooks/useSetting';
import { CommandName } from '@/appliances/model/CommandPayload';
import { ancillaryValues } from '@/appliances/model/commandValues';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FavouriteNameDialog } from '@/programs/favourites/components/FavouriteNameDialog';
import { MissingProgramPage } from '@/programs/favourites/components/MissingProgramPage';
import { RemoveFavouriteDialog } from '@/programs/favourites/components/RemoveFavouriteDialog';
import { programsSlice } from '@/programs/state/programsSlice';
import { favouriteWith, originOf, type AcProgram } from '../model/AcProgram';
import type { AcPrograms } from '../model/AcValues';
import { getIsRunning } from '../state/unitFacts';
import { getCurrentProgram } from '../state/currentProgram';
import { ProgramPage } from './ProgramPage';
import { scheduleFromDetail } from './scheduleFromDetail';
import { useAcStart } from './useAcStart';
import { useSelection } from './useSelection';

export function AirConditionerProgramDetailScreen() {
  const dispatch = useAppDispatch();
  const { command } = useKuvRoute<'AirConditionerProgramDetail'>().params;
  const appliance = useApplianceRecord();
  const programs = useAppSelector(getStartProgram);
  const current = useAppSelector(getCurrentProgram);
  // While a change of this setting is waiting, the unit's program isn't taken over and a missing
  // program counts as loading, not as empty.
  const isChanging = useSetting('tempSel').state === 'waiting';
  const request = useAppSelector((state) =>
    appliancesSlice.selectors.getProgramRequestOf(state, appliance?.macAddress ?? ''),
  );

  // A unit that only its remote control has started has no program once it's off. The page keeps the last one.
  const [own, setOwn] = useState<AcProgram>();
  // Setting state during rendering makes React render again at once, before the children. The
  // comparison with the kept program ends the loop, so the selector has to return the same object
  // while nothing has changed.
  if (current && current !== own && !isChanging) setOwn(current);
  // A program from the route wins over the unit's own, which is followed all the same.
  const program = command ?? own;
  const programName = program?.command?.programName ?? '';

  // The key remounts the page when the program's name changes, so edits and open dialogs of one
  // program don't carry over to another. New values for the same program don't remount it.
  if (appliance && program && programs?.[programName])
    return <ProgramDetail key={programName} appliance={appliance} programs={programs} program={program} />;
  // The state of the request for the programs comes first. Without one, loaded programs and no
  // waiting change mean that the program really isn't there; otherwise the page is still loading.
  const status = request ?? (programs && !isChanging ? 'empty' : 'loading');
  return (
    <MissingProgramPage
      favoriteId={command?.id}
      title={translate('AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS')}
      isLeftClose
      status={status}
      onRetry={() => appliance && dispatch(appliancesSlice.actions.retrieveApplianceCommands(appliance.macAddress))}
      emptyState={{ illustrationName: 'EMPTY_SEARCH', title: translate('AC.PROGRAM_DETAIL.UNKNOWN_PROGRAM') }}
    />
  );
}

/**
 * Rendered only when the programs contain this program's name, so the lookups by name find an
 * entry.
 */
function ProgramDetail({
  appliance,
  programs,
  program,
}: {
  appliance: ApplianceRecord;
  programs: AcPrograms;
  program: AcProgram;
}) {
  const dispatch = useAppDispatch();
  const { fromDashboard, groupHasSchedule } = useKuvRoute<'AirConditionerProgramDetail'>().params;
  const { macAddress } = appliance;
  const programName = program.command?.programName ?? '';
  const [selection, setSelection] = useSelection(program, programs);
  const [isNaming, setIsNaming] = useState(false);
  // Holds the id of the favourite to remove, and its presence is what opens the dialog. Keeping
  // the id fixes the target at the moment of the press.
  const [leavingId, setLeavingId] = useState<string>();
  const isRunning = useAppSelector((state) => getIsRunning(state, macAddress));
  // The search uses the edited parameters, so the heart and the title follow each edit: changing a
  // value can leave a favourite, and changing it back finds it again.
  const favourite = useAppSelector((state) =>
    favouriteWith(programName, selection.parameters, programsSlice.selectors.getFavoriteCommands(state)),
  );
  const { start, isRemote, button } = useAcStart(macAddress, programName, showDashboard);
  // The button applies settings instead of starting only if the user came from the dashboard and
  // the unit is running. A running unit reached from the list still gets the start label.
  const isChange = !!fromDashboard && isRunning;
  const isSeen = useIsSeen(isChange);

  const favouriteName = favourite?.favouriteName;
  // The name that came with the program is dropped in favour of the one just matched, because
  // edited settings may fit another favourite or none. The start's origin and the schedule both
  // build on this copy.
  const named = { ...program, favouriteName, favoriteName: undefined };
  // Eco mode travels apart from the other settings, among the ancillary parameters that the
  // program defines.
  const ancillaryParameters = ancillaryValues(programs?.[programName]?.ancillaryParameters, {
    ecoMode: selection.ecoMode,
  });
  // This is what the naming dialog gets to keep as a favourite, with the settings as edited. The
  // start takes the selection itself instead.
  const command = {
    commandName: CommandName.startProgram,
    programName,
    parameters: selection.parameters,
    ancillaryParameters,
  };
  const originScreen = AnalyticsScreen.AIR_CONDITIONER_PROGRAMS_DETAILS;

  return (
    <ProgramPage
      appliance={appliance}
      programName={programName}
      programs={programs}
      selection={selection}
      onChange={setSelection}
      favouriteName={favouriteName}
      onHeartPress={() => (favourite ? setLeavingId(favourite.id) : setIsNaming(true))}
      buttons={{
        buttonPrimary: {
          ...button,
          label: translate(isChange ? 'AC.PROGRAM_DETAIL.APPLY' : 'AC.PROGRAM_DETAIL.START'),
          // The press does nothing until isSeen is true, even though the button may look ready.
          onPress() {
            if (isSeen) start({ selection, origin: originOf(named), originScreen, isFromList: !fromDashboard });
          },
          testID: 'start',
        },
        buttonSecondary: {
          label: translate('AC.PROGRAM_DETAIL.SCHEDULE'),
          isDisabled: !isRemote,
          disabledReason: button.disabledReason,
          // Passes on the edited parameters alone; the eco mode of the selection isn't handed over
          // here.
          onPress: () => dispatch(scheduleFromDetail(named, selection.parameters)),
          testID: 'schedule',
        },
      }}
    >
      {!isRemote && (
        <InfoBox.Standalone
          type="warning"
          title={translate('AC.PROGRAM_DETAIL.NOT_REMOTE_TITLE')}
          description={translate('AC.PROGRAM_DETAIL.NOT_REMOTE_DESCRIPTION')}
        />
      )}
      {groupHasSchedule && (
        <InfoBox.Standalone type="default" description={translate('AC.PROGRAM_DETAIL.GROUP_HAS_SCHEDULE')} />
      )}
      <FavouriteNameDialog isVisible={isNaming} command={{ command }} onClose={() => setIsNaming(false)} />
      <RemoveFavouriteDialog
        isVisible={!!leavingId}
        favoriteId={leavingId ?? ''}
        onClose={() => setLeavingId(undefined)}
      />
    </ProgramPage>
  );
}
