/*
 * Chooses and draws the main content of the open appliance's page. DashboardBody takes the subject
 * from the frame's state and lets LazyEntryView look up a body for its menu type; GeneralDashboard
 * is both the fallback and, given a retry callback, the replacement after a failure.
 * GeneralDashboard reads status, commands and reach by the appliance's address and hands them to
 * its panels. The chosen program is its own state, shared by the program list and the start bar.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { LoadingPage } from '@/_shared/design-system/components/page/LoadingPage';
import { FailureView } from '@/app/core/FailureView';
import { useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NewFeatureBanner } from '@/screens/content/banners/components/NewFeatureBanner';
import { MoreRows } from './components/MoreRows';
import { Note, NoteButton } from './components/Note';
import { ProgramSection } from './components/ProgramSection';
import { ProgramsNote } from './components/ProgramsNote';
import { ReachNotes } from './components/ReachNotes';
import { SettingsPanel } from './components/SettingsPanel';
import { StartBar } from './components/StartBar';
import { StatusPanel } from './components/StatusPanel';
import { useReach } from './components/useReach';
import { useScrollToNews } from './components/useScrollToNews';
import { DashboardContainer } from './frame/components/DashboardContainer';
import { getDashboardSubject } from './frame/state/dashboardSubject';
import { settingsOf } from './model/applianceSettings';
import { contentsOnlyBodies, dashboardBodies } from './model/dashboardBodies';
import { startablePrograms } from './model/programFacts';
import { canDrive } from './model/reach';
import { takes } from './model/takes';

const { getCommandsOf, getStatusOf } = appliancesSlice.selectors;

interface GeneralDashboardProps {
  appliance: ApplianceRecord;
  /**
   * Given if the type's own dashboard can't be drawn. Only that one knows what to ask before a start and before the
   * appliance is switched off, so neither is offered here.
   */
  onRetry?: () => void;
}

/** The dashboard for types without one of their own. */
function GeneralDashboard({ appliance, onRetry }: GeneralDashboardProps) {
  const { macAddress } = appliance;
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  const commands = useAppSelector((state) => getCommandsOf(state, macAddress));
  const reach = useReach(macAddress);
  const scrollView = useScrollToNews(macAddress);
  // Holds only the name. The definition is looked up at each draw, so it follows the commands in
  // the store.
  const [selected, setSelected] = useState<string>();

  const type = appliance.applianceTypeName;
  // Disables the settings and the start bar but leaves them in sight, whereas a busy appliance
  // loses its program list and start bar altogether.
  const isOutOfReach = !canDrive(reach);
  // Busy in a transitional phase, or when the type can be stopped and its phase offers a main
  // button. For a type that doesn't take stopProgram, such a button alone doesn't count, so its
  // programs stay on offer.
  const isBusy =
    isTransitional(phase) || (takes(type, 'stopProgram') && !!getAppliancePhase(phase, undefined, type).primaryButton);
  // Emptying the list does more than hide the programs: no start bar can appear, and MoreRows gets
  // hasPrograms as false, which hides favourites and history too.
  const programs = onRetry ? [] : startablePrograms(commands?.startProgram);
  const settings = settingsOf(commands).filter(({ name }) => !onRetry || name !== 'onOffStatus');
  // Undefined before a choice, and also when the chosen name is no longer in the list. The start
  // bar then goes away without the selection having to be reset.
  const program = programs.find(([name]) => name === selected);

  return (
    <>
      <DashboardContainer ref={scrollView}>
        <StatusPanel appliance={appliance} phase={phase} isOutOfReach={isOutOfReach} />
        <ReachNotes macAddress={macAddress} reach={reach} />
        {onRetry && (
          <Note title="DS.PAGE.FAILED_TITLE" description="DS.PAGE.FAILED_DESCRIPTION">
            <NoteButton label="GLOBALS.GENERAL.TRY_AGAIN" onPress={onRetry} testID="draw-again" />
          </Note>
        )}
        <SettingsPanel settings={settings} isDisabled={isOutOfReach} />
        {!isBusy && programs.length > 0 && (
          <ProgramSection applianceType={type} programs={programs} selected={selected} onSelect={setSelected} />
        )}
        {!commands && <ProgramsNote macAddress={macAddress} />}
        <MoreRows appliance={appliance} hasPrograms={programs.length > 0} />
      </DashboardContainer>
      {!isBusy && program && <StartBar programName={program[0]} program={program[1]} isDisabled={isOutOfReach} />}
    </>
  );
}

/** The first tab of a dashboard: the component registered in `dashboardBodies` for the type, else the general one. */
export function DashboardBody() {
  // Compared field by field, so a new subject object with the same values doesn't cause another
  // draw.
  const subject = useAppSelector(getDashboardSubject, shallowEqual);
  const appliance = useApplianceRecord();
  // The hooks stand above this line because React needs them to run in the same order at every
  // draw.
  if (!subject) return null;
  // All three must hold: an appliance of which only the contents are kept still gets its body from
  // dashboardBodies if its menu type has no entry in contentsOnlyBodies. The flag is also the key
  // of LazyEntryView, so a change of registry mounts a new one rather than carrying over a loaded
  // or failed state.
  const showsContents = !!appliance && isContentsOnly(appliance) && contentsOnlyBodies.has(subject.menuType);
  return (
    <>
      <NewFeatureBanner page="DASHBOARD" />
      <LazyEntryView
        key={String(showsContents)}
        point={showsContents ? contentsOnlyBodies : dashboardBodies}
        for={subject.menuType}
        props={{ macAddress: subject.id }}
        placeholder={<LoadingPage />}
        fallback={appliance && <GeneralDashboard appliance={appliance} />}
        renderFailure={(retry) =>
          appliance ? <GeneralDashboard appliance={appliance} onRetry={retry} /> : <FailureView onRetry={retry} />
        }
      />
    </>
  );
}
