/*
 * Puts together the dashboard of one robot. The store and the hooks give the phase, the reach and
 * the programs. From these follows one program name, which decides the options in the summary, the
 * marked program in the list and what the start button sends. The user's choice is the only state
 * kept here, and it matters only while no program is running.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { MoreRows } from '../../../components/MoreRows';
import { ProgramSection } from '../../../components/ProgramSection';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { useScrollToNews } from '../../../components/useScrollToNews';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { optionsOf } from '../model/cleaningOptions';
import { useRobotPrograms } from '../programs/useRobotPrograms';
import { LastCleaning } from './LastCleaning';
import { RobotModeSummary } from './RobotModeSummary';
import { RobotStatusPanel } from './RobotStatusPanel';
import { useRobotCommands } from './useRobotCommands';
import { useRobotPhase } from './useRobotPhase';

function OpenRobot({ macAddress }: DashboardBodyProps) {
  const appliance = useApplianceRecord(macAddress);
  const reported = useRobotPhase();
  const status = useAppSelector(activeApplianceStatus);
  // The phase from the store's status is used only while a program is starting. At other times the
  // panel follows the robot's own report, which a pending command doesn't change.
  const phase = useReportedPhase(status, macAddress) === 'STARTING_PROGRAM' ? status : reported;
  const errorCode = useFromAppliance(getErrorCode);
  const reach = useReach(macAddress);
  const scrollView = useScrollToNews(macAddress);
  const { programs, running } = useRobotPrograms();
  const [chosen, setChosen] = useState<string>();
  // A running program goes before the user's choice, and that before the first in the list. With
  // programs A and B and B chosen, the name is B, but A as soon as A runs. Without programs it is
  // undefined.
  const name = running ?? chosen ?? programs[0]?.[0];
  // The entries are pairs of name and definition. A name that is not in the list leaves the
  // program undefined, so no option row is shown.
  const program = programs.find(([known]) => known === name)?.[1];
  // The options are compared field by field, so a new object with equal values doesn't draw the
  // dashboard again.
  const options = useAppSelector((state) => optionsOf(program, expectedParameters(state, macAddress)), shallowEqual);
  const { act, isStarting } = useRobotCommands(name);
  // The summary shows an option only if the program has a parameter of that name, whatever its
  // value.
  const takes = program?.parameters ?? {};
  // This return has to stay below the hooks, as React needs them to run in the same order on every
  // render.
  if (!appliance) return null;

  return (
    <DashboardContainer ref={scrollView}>
      <RobotStatusPanel
        phase={phase}
        errorCode={errorCode}
        isStale={reach === 'STALE'}
        isStarting={isStarting}
        buttonClicked={act}
      />
      <ReachNotes macAddress={macAddress} reach={reach} />
      <RobotModeSummary
        {...options}
        powerFixed={'powerMode' in takes}
        edgeFixed={'edgeStatus' in takes}
        fullAndGoFixed={'fullAndGo' in takes}
        onPress={() => NavigationService.navigate('RobotPowerMode')}
      />
      {!running && programs.length > 0 && (
        <ProgramSection applianceType="RVC" programs={programs} selected={name} onSelect={setChosen} />
      )}
      {programs.length === 0 && <ProgramsNote macAddress={macAddress} />}
      <LastCleaning macAddress={macAddress} />
      <MoreRows appliance={appliance} hasPrograms={programs.length > 0} />
    </DashboardContainer>
  );
}

/** The key resets the selected options when another robot is opened. */
export const QuenixDashboard = ({ macAddress }: DashboardBodyProps) => (
  <OpenRobot key={macAddress} macAddress={macAddress} />
);
