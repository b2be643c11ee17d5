/*
 * Turns each command into an observable of timed messages and forwards them all to one subject. A
 * command finds the appliance's family, builds a DemoRun and gets the messages from the family or
 * its cycle. They go through play if they are to be tracked as the running program, or directly
 * through listen if they just report something. The running programs are kept per appliance and
 * unit, with the last reported remaining time, which a pause or resume needs. The reported values
 * are kept per address and outlive the programs.
 */
import { Subject, Subscription, takeUntil, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import type { Appliance } from '@/appliances/model/Appliance';
import { isLC } from '@/appliances/model/ApplianceType';
import { unitInSight, unitOfProgram } from '@/appliances/model/laundryUnits';
import { obey } from './simulations/changes';
import { DEMO_MINUTES, type Cycle } from './simulations/cycles';
import type { DemoRun, Values } from './simulations/DemoRun';
import { familyOf } from './simulations/families';
import { pauseCycle, reportReady, resumeCycle, stopCycle } from './simulations/playCycle';

/**
 * An entry stays in the map when its subscription is cancelled, and goes when its messages
 * complete or a new program takes its place.
 */
interface RunningProgram {
  run: DemoRun;
  /** As the appliance last reported it; NaN until then. */
  remainingTimeMM: number;
  subscription: Subscription;
}

/**
 * Compares the end of the name, because a laundry centre adds a prefix: both remainingTimeMM and
 * TDremainingTimeMM match. A message without this parameter gives NaN, which the caller ignores.
 */
function reportedMinutes({ value: { data } }: DemoMessage): number {
  const { parameters = [] } = (data.message ?? data) as { parameters?: { parName: string; parNewVal: string }[] };
  return Number(parameters.find(({ parName }) => parName.endsWith('remainingTimeMM'))?.parNewVal ?? Number.NaN);
}

/** A laundry centre runs a program in each of its units. */
const keyOf = (appliance: Appliance) => appliance.macAddress + unitInSight(appliance);

/**
 * Simulates the appliances and the broker in the demo: it accepts commands, and emits the messages that real appliances
 * would send.
 */
export class DemoProgramsService extends Service {
  private readonly messages = new Subject<DemoMessage>();
  private readonly runningPrograms = new Map<string, RunningProgram>();
  /**
   * Indexed by address alone, so the units of a laundry centre share one map of values.
   */
  private readonly reported = new Map<string, DemoRun['reported']>();

  readonly mqttMessage$ = this.messages.pipe(takeUntil(this.destroyed$));

  startProgram(
    transactionId: string,
    given: Appliance,
    programName = '',
    parameters: Values = {},
    programType?: string,
    isFavorite?: boolean,
  ) {
    this.begin(transactionId, given, { programName, parameters, programType, isFavorite, minutes: DEMO_MINUTES });
  }

  /** Starts a program that takes as long as the caller says. */
  begin(transactionId: string, given: Appliance, program: Omit<DemoRun, 'appliance' | 'reported'>) {
    const { programName, parameters, programType } = program;
    // The default applies only if the unit is undefined. Other appliances than laundry centres
    // don't get a unit, so their key stays the same whatever the program is called.
    const { unitName = unitOfProgram(programName) } = given;
    const appliance = isLC(given.applianceTypeName) ? { ...given, unitName } : given;
    const family = familyOf(appliance);
    if (!family) return logger.log('ApplianceType not found');
    // A family with a cycle can't start without a program; others, whose start is just a set of
    // parameters, can.
    if (family.cycle && !programName) return;
    logger.log(`DemoProgramsService.${family.name}`, transactionId, programName, parameters, programType);
    // On a hob the earlier zones keep cooking. Their subscriptions go on, although the map then
    // refers to the latest run.
    if (!family.startsSideBySide) this.destroySingleInstance(appliance);
    // The order of the spreads matters: the program's own values replace the empty defaults of
    // runOf, and the shortened name comes last. 'PROGRAMS.WM_WD.MIXED' becomes 'WM_WD.MIXED'.
    const run = { ...this.runOf(appliance), ...program, programName: programName.replace(/^PROGRAMS\./, '') };
    this.play(family.name, run, family.start(run));
  }

  stopProgram(transactionId: string, appliance: Appliance) {
    const stop = familyOf(appliance)?.stop;
    // Without a stop of its own, a family is stopped through its cycle, which needs a running
    // program. A family's own stop is played even if nothing is running.
    if (!stop) return this.change('stopProgram', transactionId, appliance, stopCycle);
    this.destroySingleInstance(appliance);
    const run = this.runOf(appliance);
    this.play('stopProgram', run, stop(run));
  }

  pauseWashProgram(transactionId: string, appliance: Appliance) {
    this.change('pauseWashProgram', transactionId, appliance, pauseCycle);
  }

  resumeWashProgram(transactionId: string, appliance: Appliance) {
    this.change('resumeWashProgram', transactionId, appliance, resumeCycle);
  }

  /** Doesn't affect the running program. A laundry centre's settings aren't those of a unit. */
  setParameters(_transactionId: string, appliance: Appliance, parameters: Values = {}) {
    const run = this.runOf({ ...appliance, unitName: undefined }, parameters);
    const family = familyOf(appliance);
    const simulate = family?.setGoing?.(parameters);
    // Most settings are reported once, without touching the tracked program. Only parameters that
    // set a simulation going, such as a diffuser session, replace what is running.
    if (!simulate) return void this.listen('setParameters', run, (family?.obeys ?? obey)(run));
    this.destroySingleInstance(appliance);
    this.play('setParameters', run, simulate(run));
  }

  /** Stops an appliance's messages. Its state is kept, for a stop or a resume. */
  private destroySingleInstance(appliance: Appliance) {
    // Unsubscribing doesn't call complete, so the entry remains in the map.
    this.runningPrograms.get(keyOf(appliance))?.subscription.unsubscribe();
  }

  private runOf(appliance: DemoRun['appliance'], parameters: Values = {}): DemoRun {
    // Every run of an appliance gets the same map instance, not a copy, so a command sees what
    // earlier ones have reported. Three quick volume steps from 27 therefore arrive at 30.
    const reported = this.reported.get(appliance.macAddress) ?? new Map<string, string>();
    this.reported.set(appliance.macAddress, reported);
    return { appliance, reported, programName: '', parameters, minutes: DEMO_MINUTES };
  }

  /** Every command needs a response: an appliance without a running program reports that it's ready. */
  private answerIdly(action: string, appliance: Appliance) {
    // A command may come without a unit; the one in sight then answers, so that the report has the
    // right prefix.
    const run = this.runOf({ ...appliance, unitName: unitInSight(appliance) || undefined });
    const cycle = familyOf(run.appliance)?.cycle;
    if (cycle) this.listen(action, run, reportReady(cycle, run));
  }

  /** Replaces the simulation of a running program. */
  private change(
    action: string,
    transactionId: string,
    appliance: Appliance,
    simulate: (cycle: Cycle, run: DemoRun, minutesLeft: number) => Observable<DemoMessage>,
  ) {
    const running = this.runningPrograms.get(keyOf(appliance));
    const cycle = running && familyOf(running.run.appliance)?.cycle;
    logger.log(`DemoProgramsService.${action}`, transactionId);
    if (!cycle) return this.answerIdly(action, appliance);
    // Has to happen before the new simulation is played, or both would count down and the program
    // would end twice.
    running.subscription.unsubscribe();
    const { remainingTimeMM } = running;
    // The unit is that of the running program, while the other appliance data come from the
    // command. The program's name and parameters stay as they were at the start.
    const { unitName } = running.run.appliance;
    const run = { ...running.run, appliance: { ...appliance, unitName } };
    // A program that hasn't reported its remaining time yet has just started.
    const minutesLeft = Number.isFinite(remainingTimeMM) ? remainingTimeMM : DEMO_MINUTES;
    // Hands the time on as it was reported, not the fallback. A program paused at 7 keeps the 7 in
    // its new entry, so a resume can use it even if the pause reports no time.
    this.play(action, run, simulate(cycle, run, minutesLeft), remainingTimeMM);
  }

  private play(action: string, run: DemoRun, messages$: Observable<DemoMessage>, remainingTimeMM = Number.NaN) {
    const key = keyOf(run.appliance);
    // Starts with an empty subscription, because the messages may begin while listen is still
    // subscribing, before there's a real one to assign.
    const running: RunningProgram = { run, remainingTimeMM, subscription: Subscription.EMPTY };
    // The entry must exist before listen is called: if the messages complete at once, the handler
    // below has to find it, or a finished program would stay registered.
    this.runningPrograms.set(key, running);
    running.subscription = this.listen(action, run, messages$, {
      next: (message) => {
        const minutes = reportedMinutes(message);
        if (Number.isFinite(minutes)) running.remainingTimeMM = minutes;
      },
      complete: () => {
        // An older run may complete after a newer one has taken its key, as with the zones of a
        // hob. The comparison keeps it from removing the newer entry.
        if (this.runningPrograms.get(key) === running) this.runningPrograms.delete(key);
      },
    });
  }

  private listen(
    action: string,
    { appliance, programName }: DemoRun,
    messages$: Observable<DemoMessage>,
    { next, complete }: { next?: (message: DemoMessage) => void; complete?: () => void } = {},
  ) {
    // Ends the simulation's timers together with the service, including those of runs that the map
    // no longer refers to.
    return messages$.pipe(takeUntil(this.destroyed$)).subscribe({
      next: (message) => {
        // Subscribers get the message before the remaining time is updated. A command sent from
        // within a subscriber still sees the previous minute.
        this.messages.next(message);
        next?.(message);
      },
      complete,
      // A failed simulation is logged and not passed to the shared subject, since an error there
      // would end the messages of all appliances.
      error: (error: unknown) =>
        logger.warn(`Uncaught error in demo mode ${action}`, appliance.macAddress, programName, error),
    });
  }
}
