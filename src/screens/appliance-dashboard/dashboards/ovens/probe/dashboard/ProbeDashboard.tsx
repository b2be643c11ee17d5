/*
 * Puts together the page of one probe: header, error note, dial with its start and stop button,
 * and below them either the running cooking or the shelf of things to cook. The store says whether
 * the probe cooks; the only local state is the question being asked, which the page sets and the
 * alerts show and clear. Both the dial's button and the shelf go through the same start function,
 * so a probe that needs charging is caught on either way. While mounted, the page also marks its
 * probe as the active one.
 */
import { useEffect, useState, type ComponentProps } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useReachesClosedApp } from '@/app/frame/permissions/useReachesClosedApp';
import { DashboardContainer } from '../../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../../model/dashboardBodies';
import { ProbeCookingControl } from '../components/ProbeCookingControl';
import { useKeepAwake } from '@/app/core/useKeepAwake';
import { useProbeError, useProbeWatch, useScale, useTemperature } from '../components/useProbe';
import { beginCooking } from '../cooking/beginCooking';
import { useStartObstacle } from '../cooking/useStartObstacle';
import { manualPlan } from '../model/plans';
import { getProbeModalsError } from '../model/probeAlertTypes';
import type { ProbePlan } from '../model/ProbeProgram';
import { degreesIn, reachedDegreesIn } from '../model/temperatures';
import { probeActions, probeSelectors as selectors } from '../state/accessoriesSlice';
import { isToNotify } from '../state/cookings';
import { CookingShelf } from './CookingShelf';
import { CurrentCooking } from './CurrentCooking';
import { ProbeAlerts, type AskedAlert } from './ProbeAlerts';
import { ProbeDashboardHeader } from './ProbeDashboardHeader';

/**
 * Leaves out the three props that LiveControl works out itself from the reading, the goal and the
 * scale.
 */
type ControlProps = Omit<ComponentProps<typeof ProbeCookingControl>, 'currentTemp' | 'goalTemp' | 'isFahrenheit'>;

/** A separate component, so that a new reading doesn't re-render the whole dashboard. */
function LiveControl({ id, goal, ...control }: ControlProps & { id: string; goal?: number }) {
  const scale = useScale(id);
  const temperature = useTemperature(id);
  // Reading and goal are checked against undefined, so 0 degrees is still passed on as a value.
  return (
    <ProbeCookingControl
      {...control}
      currentTemp={temperature === undefined ? undefined : reachedDegreesIn(scale, temperature)}
      goalTemp={goal === undefined ? undefined : String(degreesIn(scale, goal))}
      isFahrenheit={scale === 'fahrenheit'}
    />
  );
}

/** Remains visible after the error's alert was closed. */
function ErrorNote({ id }: { id: string }) {
  // Without an error, or for one that has no texts, there is nothing to show.
  const texts = getProbeModalsError(useProbeError(id));
  if (!texts) return null;
  return (
    <InfoBox.Standalone
      type="warning"
      title={translate(texts.title)}
      description={translate(texts.solution || texts.desc)}
      button={{ label: translate('PROBE.GET_HELP'), onPress: () => NavigationService.navigate('TroubleshootingSP') }}
    />
  );
}

/** Without notifications, or with this probe's warnings off, nobody is called while the app is closed. */
function OnlyOpenNote({ id }: { id: string }) {
  // Selects a boolean instead of the list of ids, so the note renders again only when the answer
  // for this probe changes.
  const isAwaited = useAppSelector((state) => selectors.getAwaitedIds(state).includes(id));
  const mayRing = useAppSelector((state) => isToNotify(state, id));
  const reachesClosedApp = useReachesClosedApp('phone');
  // Both ways of calling must work for the note to disappear. With warnings on but a closed app
  // that can't be reached, it stays; the same holds the other way round.
  if (!isAwaited || (mayRing && reachesClosedApp)) return null;
  return <InfoBox.Standalone type="warning" description={translate('PROBE.CALL.ONLY_OPEN')} />;
}

export function ProbeDashboard({ macAddress: id }: DashboardBodyProps) {
  const dispatch = useAppDispatch();
  // Only the goal is selected, not the whole program, so other changes to the cooking don't render
  // the page again. A number also means that a cooking is running.
  const running = useAppSelector((state) => selectors.getCookingOf(state, id)?.targetTemperature);
  const chosen = useAppSelector(selectors.getGoal);
  const keepScreenOn = useAppSelector((state) => selectors.getProbeSettingsOf(state, id).keepScreenOn);
  const { obstacle, needsCharging } = useStartObstacle(id);
  // The question raised on this page, such as whether to stop. Undefined means that none is open.
  const [asked, setAsked] = useState<AskedAlert>();
  // Compared with undefined, as a goal of 0 would otherwise pass for no cooking.
  const isCooking = running !== undefined;
  // Otherwise the question would appear again during the next cooking.
  if (asked === 'stopCooking' && !isCooking) setAsked(undefined);
  useProbeWatch();
  // The screen stays on only while something cooks and this probe's setting asks for it.
  useKeepAwake(isCooking && keepScreenOn, false);

  // Needed here too, as the dashboard can be opened and closed like that of any other appliance.
  useEffect(() => {
    dispatch(probeActions.setActiveProbeId(id));
    // If the id changes, React runs this cleanup before the effect for the new id, so the new
    // probe ends up as the active one.
    return () => void dispatch(probeActions.setActiveProbeId(undefined));
  }, [dispatch, id]);

  // The charge question comes first, so even a complete plan doesn't start a cooking on a probe
  // that needs charging. With a plan the cooking begins at once; without one the user picks a goal
  // first, and isStarting goes along to that screen.
  function start(plan?: ProbePlan) {
    if (needsCharging) setAsked('chargeProbeBeforeCooking');
    else if (plan) dispatch(beginCooking(id, plan));
    else NavigationService.navigate('SelectGoalTemperature', { isStarting: true });
  }

  // The goal of a running cooking wins over the chosen one. An obstacle disables the button only
  // before cooking, so a cooking can still be stopped. The key gives the alerts fresh state for
  // another probe.
  return (
    <DashboardContainer>
      <ProbeDashboardHeader id={id} />
      <ErrorNote id={id} />
      <LiveControl
        id={id}
        goal={running ?? chosen}
        isCooking={isCooking}
        disabled={!isCooking && !!obstacle}
        disabledReason={obstacle}
        onGoalTempPress={() => NavigationService.navigate('SelectGoalTemperature')}
        onStartStopPress={() =>
          isCooking ? setAsked('stopCooking') : start(chosen === undefined ? undefined : manualPlan(chosen))
        }
      />
      <OnlyOpenNote id={id} />
      {isCooking ? <CurrentCooking id={id} /> : <CookingShelf id={id} onStart={start} obstacle={obstacle} />}
      <ProbeAlerts key={id} id={id} asked={asked} setAsked={setAsked} />
    </DashboardContainer>
  );
}
