import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { phaseAt, stateOf } from './Behaviour';
import type { Clock } from './Clock';
import type { HomeAppliance, Status } from './HomeAppliance';
import { kindOf } from './kinds';
import { obstacleTo } from './obstacles';

/** After its end an appliance shows for a while that it is done. */
const SHOWS_END_MINUTES = 5;
/** Of a program that doesn't tell its time. */
const USUAL_MINUTES = 30;

export type Command = Pick<CommandPayload, 'commandName'> & Partial<CommandPayload>;

const given = (values: Record<string, string | undefined> = {}): Status =>
  Object.fromEntries(Object.entries(values).flatMap(([name, value]) => (value == null ? [] : [[name, value]])));

/** Lets the appliances obey and their time pass. What they do next follows from their status, whoever has set it. */
export class Simulation {
  private readonly clock: Clock;
  private readonly minutes = new Map<HomeAppliance, () => void>();

  constructor(clock: Clock) {
    this.clock = clock;
  }

  /** Changes values as the appliance itself would, and goes on from there. */
  set(appliance: HomeAppliance, values: Status) {
    appliance.change(values);
    if (!this.minutesLeft(appliance)) {
      this.minutes.get(appliance)?.();
      this.minutes.delete(appliance);
    } else if (!this.minutes.has(appliance)) {
      const pass = () => {
        this.minutes.delete(appliance);
        this.passMinute(appliance);
      };
      this.minutes.set(appliance, this.clock.after(1, pass));
    }
  }

  /** Goes on with a running program where so many minutes are left. */
  skipTo(appliance: HomeAppliance, minutesLeft: number) {
    this.set(appliance, { remainingTimeMM: String(minutesLeft), ...this.atWork(appliance, minutesLeft) });
  }

  /** Why the appliance can't do this now, if so. */
  obstacleTo(appliance: HomeAppliance, { commandName, programName, parameters }: Command): string | undefined {
    const { behaviour, commands } = kindOf(appliance.record);
    const program = programName ? commands.startProgram?.[programName] : {};
    return obstacleTo({
      commandName,
      state: stateOf(behaviour, appliance.status),
      status: appliance.status,
      endsByItself: !!behaviour.minutes,
      parameters: given(parameters),
      definitions:
        commandName === 'startProgram'
          ? program && { ...program.parameters }
          : { ...commands.settings?.setParameters?.parameters },
    });
  }

  execute(appliance: HomeAppliance, command: Command) {
    const { states } = kindOf(appliance.record).behaviour;
    const actions: Partial<Record<string, () => void>> = {
      startProgram: () => this.start(appliance, command),
      pauseProgram: () => this.set(appliance, { ...states.paused }),
      resumeProgram: () => this.set(appliance, states.running),
      stopProgram: () => this.finish(appliance, 'ready'),
      setParameters: () => this.set(appliance, given(command.parameters)),
    };
    actions[command.commandName]?.();
  }

  private start(appliance: HomeAppliance, { programName, parameters, attributes }: Command) {
    const { behaviour, commands } = kindOf(appliance.record);
    const program = commands.startProgram?.[programName ?? ''] ?? {};
    const values = { ...mapCommandParameters(program.parameters), ...given(parameters) };
    const minutes = behaviour.minutes && (behaviour.minutes(program, values) || USUAL_MINUTES);
    if (minutes) values.remainingTimeMM = String(minutes);
    const isDelayed = Number(values.delayTime) > 0 && behaviour.states.scheduled;
    appliance.startCycle({ programName, parameters: values, attributes: { prStr: attributes?.prStr } }, () =>
      this.set(appliance, {
        ...(isDelayed || this.atWork(appliance, minutes)),
        ...(behaviour.reports?.(values) ?? values),
      }),
    );
  }

  private passMinute(appliance: HomeAppliance) {
    const left = this.minutesLeft(appliance) - 1;
    if (stateOf(kindOf(appliance.record).behaviour, appliance.status) === 'scheduled') {
      const started = left === 0 && this.atWork(appliance, Number(appliance.status.remainingTimeMM));
      this.set(appliance, { delayTime: String(left), ...started });
    } else if (left === 0) this.finish(appliance, 'ended');
    else this.skipTo(appliance, left);
  }

  private finish(appliance: HomeAppliance, end: 'ready' | 'ended') {
    const { behaviour } = kindOf(appliance.record);
    const { states, atRest } = behaviour;
    this.set(appliance, { ...atRest, ...(states[end] ?? states.ready) });
    appliance.endCycle();
    if (end === 'ready' || !states.ended) return;
    this.clock.after(SHOWS_END_MINUTES, () => {
      if (stateOf(behaviour, appliance.status) === 'ended') this.set(appliance, states.ready);
    });
  }

  /** What a running appliance reports, with the phase that its program is in when so many minutes are left. */
  private atWork(appliance: HomeAppliance, left = 0): Status {
    const { states, phases } = kindOf(appliance.record).behaviour;
    const { parameters = {} } = appliance.activity ?? {};
    const prPhase = phases && phaseAt(phases(parameters), Number(parameters.remainingTimeMM) || left, left);
    return { ...states.running, ...(prPhase && { prPhase }) };
  }

  /** Until the next thing happens by itself: a delayed start, or the end of a program. */
  private minutesLeft(appliance: HomeAppliance) {
    const { behaviour } = kindOf(appliance.record);
    const state = stateOf(behaviour, appliance.status);
    if (state === 'scheduled') return Number(appliance.status.delayTime) || 0;
    return state === 'running' && behaviour.minutes ? Number(appliance.status.remainingTimeMM) || 0 : 0;
  }
}
