/*
 * Picks one program to stand for the group and shows it on a card: the next scheduled one if the
 * status is SCHEDULED, otherwise the group's own. Two cases end early, with a note if the lead has
 * no command dictionary and with an empty dashboard if there is no program name. For a program
 * that is over, the card is plain and gets a button that starts it again with the same parameters.
 */
import { shallowEqual } from 'react-redux';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { getCommonPrograms } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ProgramsNote } from '../../../../../components/ProgramsNote';
import { AirConditionerCard } from '../../components/AirConditionerCard';
import { EmptyAcDashboard } from '../../dashboard/EmptyAcDashboard';
import { programIconOf } from '../../model/programIcons';
import { getAcGroupCard } from '../model/groupCard';
import { worksAsOne } from '../model/groupState';
import { isSelectedAcGroup } from '../model/membership';
import { startGroupProgram } from '../startGroupProgram';
import { getGroupProgram, getGroupStatus, getIsGroupSending, getNextGroupRun } from '../state/groupFacts';
import type { GroupProps } from './GroupProps';

/** The group's current, next or last program. */
export function GroupProgramCard({ groupId, lead }: GroupProps) {
  const dispatch = useAppDispatch();
  // Status and next run both use this one time, so they can't disagree about the present minute.
  const now = new Date(usePresentMinute());
  const status = useAppSelector((state) => getGroupStatus(state, now));
  const own = useAppSelector(getGroupProgram, shallowEqual);
  const nextSchedule = useAppSelector((state) => getNextGroupRun(state, now), shallowEqual);
  // Reduced to a boolean, so that a change inside the dictionary doesn't render the card again.
  const hasDictionary = useAppSelector((state) => !!appliancesSlice.selectors.getCommandsOf(state, lead));
  const hasPrograms = useAppSelector((state) => isSelectedAcGroup(groupId, getCommonPrograms(state)));
  const isSending = useAppSelector(getIsGroupSending);

  // Stays undefined if the status is SCHEDULED but no next run is found. The card then falls back
  // to the group's own program.
  const scheduled = status === 'SCHEDULED' ? nextSchedule?.command : undefined;
  // Splits the name from the rest, and whatever remains counts as the program's parameters. For
  // example, { programName: 'P', tempSel: '22' } gives the name 'P' and the parameters { tempSel:
  // '22' }.
  const { programName, ...parameters } = scheduled ?? own;
  const isOutOfReach = status === 'NOT_CONNECTED' || status === 'ERROR';
  // Checked before the program name, so a lead without a dictionary gets its note even if a
  // program is known.
  if (!hasDictionary) return <ProgramsNote macAddress={lead} />;
  if (!programName) return <EmptyAcDashboard canGoToPrograms={hasPrograms && !isOutOfReach} />;

  const command = { programName, parameters };
  // A scheduled program is still to come, so it is never over, whatever worksAsOne says about the
  // status.
  const isOver = !scheduled && !worksAsOne(status);
  const coming = scheduled ? 'AC.GROUP_DASHBOARD.NEXT_PROGRAM' : 'BLOCKS.PROGRAMS.RUNNING';
  const card = getAcGroupCard({
    command,
    status,
    nextSchedule,
    subtitle: isOver ? 'AC.DASHBOARD.LAST_PROGRAM' : coming,
    isPlain: isOver,
    editDisabled: isOutOfReach,
    // The command is passed on only for a scheduled run. Otherwise the detail page gets undefined
    // and has to find the program by itself.
    detailPress: () =>
      NavigationService.navigate('AcGroupProgramDetail', {
        command: scheduled && { command },
        fromDashboard: true,
      }),
  });
  return (
    <AirConditionerCard {...card} icon={programIconOf(programName)}>
      {isOver && !isOutOfReach && (
        <Button.Action
          isFullWidth
          variant="secondary"
          label={translate('AC.DASHBOARD.START_AGAIN')}
          isLoading={isSending}
          onPress={() => dispatch(startGroupProgram(programName, parameters))}
          testID="start-again"
        />
      )}
    </AirConditionerCard>
  );
}
