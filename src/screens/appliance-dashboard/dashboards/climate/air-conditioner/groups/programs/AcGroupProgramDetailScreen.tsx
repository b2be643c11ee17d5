/*
 * Shows one program's settings for the active group and lets the user start or schedule it for the
 * members. The outer component settles which program is meant and waits until the open unit's
 * record, its programs and a program name are there. The body then holds the selection, which the
 * primary button passes to `startGroupProgram` and the secondary one takes to the schedule page.
 * The settings on offer come from the open unit alone, while the whole group decides whether the
 * buttons are enabled.
 */
import { shallowEqual } from 'react-redux';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useIsSeen } from '@/_shared/design-system/components/taps/Shield';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { demoSlice } from '@/appliances/state/demoSlice';
import { ProgramsNote } from '../../../../../components/ProgramsNote';
import type { AcProgram } from '../../model/AcProgram';
import type { AcPrograms } from '../../model/AcValues';
import { canStartRemotely } from '../../model/programRules';
import { ProgramPage } from '../../programs/ProgramPage';
import { useSelection } from '../../programs/useSelection';
import { useOpenUnit } from '../../useOpenUnit';
import { scheduledValues } from '../../schedules/model/scheduledValues';
import { GROUP_SETTINGS } from '../model/groupSettings';
import { worksAsOne } from '../model/groupState';
import { startGroupProgram } from '../startGroupProgram';
import { getConnectedMembers, getGroupProgram, getGroupStatus, getMembers } from '../state/groupFacts';

const { getCommandsOf } = appliancesSlice.selectors;

/** A program's settings for all members of the active group. */
export function AcGroupProgramDetailScreen() {
  const macAddress = useOpenUnit();
  const member = useApplianceRecord(macAddress);
  const { command } = useKuvRoute<'AcGroupProgramDetail'>().params;
  // The selector builds a new object on each call, so without `shallowEqual` every change in the
  // store would render the page again.
  const own = useAppSelector((state) => getGroupProgram(state, expectedParameters), shallowEqual);
  // The group's values and its program name come in one object. The name is split off so that it
  // isn't taken for a parameter.
  const { programName: running, ...parameters } = own;
  const program: AcProgram = command ?? { command: { programName: running, parameters } };
  const programName = program.command?.programName;
  const programs = useAppSelector((state) => getCommandsOf(state, macAddress)?.startProgram);
  // The key mounts a new body when the program changes, so a selection made for one program isn't
  // carried over to another.
  if (member && programs && programName)
    return <AcGroupProgramDetailBody key={programName} {...{ member, programs, program }} />;
  return (
    <PageFrame
      title={translate('AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS')}
      isLeftClose
      status={programs ? 'loading' : undefined}
    >
      <ProgramsNote macAddress={macAddress} />
    </PageFrame>
  );
}

/**
 * A member whose programs aren't loaded doesn't block the start, but an offline member is checked
 * like the others. With three members, of which one isn't loaded and one can't start remotely, the
 * result is false. A group without members gives true.
 */
const mayAllStart = (state: AppState, programName: string) =>
  getMembers(state).every(({ macAddress, unitConfiguration }) => {
    const programs = getCommandsOf(state, macAddress)?.startProgram;
    const isDemoMode = demoSlice.selectors.getIsDemoMode(state);
    return !programs || canStartRemotely(programs[programName], unitConfiguration, isDemoMode);
  });

interface BodyProps {
  member: ApplianceRecord;
  programs: AcPrograms;
  program: AcProgram;
}

function AcGroupProgramDetailBody({ member, programs, program }: BodyProps) {
  const dispatch = useAppDispatch();
  const { fromDashboard } = useKuvRoute<'AcGroupProgramDetail'>().params;
  // The outer component only renders the body with a name, so the fallback merely satisfies the
  // type.
  const programName = program.command?.programName ?? '';
  const [selection, setSelection] = useSelection(program, programs);
  const isRunning = useAppSelector((state) => worksAsOne(getGroupStatus(state)));
  // Only a page opened from the dashboard of a group that works as one offers to apply changes. In
  // other cases the button starts all units.
  const isChange = !!fromDashboard && isRunning;
  const isSeen = useIsSeen(isChange);
  const isRemote = useAppSelector((state) => mayAllStart(state, programName));
  // Selects the number, as the filtered array is a new one on each call and would never compare
  // equal.
  const connected = useAppSelector((state) => getConnectedMembers(state).length);
  const offline = useAppSelector((state) => getMembers(state).length) - connected;

  function start() {
    // The button isn't disabled in this case, so a press simply does nothing.
    if (!isSeen) return;
    dispatch(startGroupProgram(programName, selection.parameters));
    showDashboard();
  }
  const schedule = () =>
    NavigationService.navigate('AcGroupSchedule', {
      item: { programName, originalProgramName: programName, aCOptions: scheduledValues(selection.parameters) },
    });

  const notRemote = isRemote ? undefined : translate('AC.GROUP_DASHBOARD.NOT_REMOTE');
  // Being offline takes precedence: if no member is connected and one can't start remotely, only
  // the first reason is given. A group without members counts as offline too.
  const obstacle = connected === 0 ? translate('AC.GROUP_DASHBOARD.ALL_OFFLINE') : notRemote;
  // An obstacle disables the start, whereas some offline members only cause a warning. With four
  // members and three connected, the count is 1 and the others can still be started.
  const warning = obstacle ?? (offline > 0 && translate('AC.GROUP_DASHBOARD.SOME_OFFLINE', { count: offline }));
  return (
    <ProgramPage
      appliance={member}
      programName={programName}
      programs={programs}
      selection={selection}
      onChange={setSelection}
      only={GROUP_SETTINGS}
      buttons={{
        buttonPrimary: {
          label: translate(isChange ? 'AC.PROGRAM_DETAIL.APPLY' : 'AC.GROUP_DASHBOARD.START_ALL'),
          isDisabled: !!obstacle,
          disabledReason: obstacle,
          onPress: start,
          testID: 'start',
        },
        buttonSecondary: {
          label: translate('AC.PROGRAM_DETAIL.SCHEDULE'),
          isDisabled: !isRemote,
          disabledReason: notRemote,
          onPress: schedule,
          testID: 'schedule',
        },
      }}
    >
      {!!warning && <InfoBox.Standalone type="warning" description={warning} />}
    </ProgramPage>
  );
}
