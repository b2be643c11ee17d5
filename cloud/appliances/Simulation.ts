import { isWashing } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { phaseAt } from './Behaviour';
import type { Clock } from './Clock';
import { definitionsFor } from './definitionsFor';
import type { HomeAppliance, Status } from './HomeAppliance';
import { obstacleTo } from './obstacles';
import type { Unit } from './Unit';

/** After its end an appliance shows for a while that it is done. */
const SHOWS_END_MINUTES = 5;
/** Of a program that doesn't tell its time. */
const USUAL_MINUTES = 30;

export type Command = Pick<CommandPayload, 'commandName'> & Partial<CommandPayload>;

/** What a command sets, as the appliance reports it. */
const given = ({ behaviour }: Unit, values: Record<string, string | number | undefined> = {}) =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) =>
      value == null ? [] : [[name, behaviour.takesNumbers ? String(value) : value]],
    ),
  ) as Status;

/** Other appliances are told by a stop which of their modes ends. */
const isStoppedByPower = ({ behaviour: { minutes, states } }: Unit) => !!minutes || 'onOffStatus' in states.ready;

const obstacleOf = (unit: Unit, command: Command) =>
  obstacleTo({
    commandName: command.commandName,
    state: unit.state,
    status: unit.status,
    endsByItself: !!unit.behaviour.minutes,
    startsOver: !!unit.behaviour.startsOver && command.commandName === 'startProgram',
    parameters: given(unit, command.parameters),
    definitions: definitionsFor(unit, command),
    powerName: isStoppedByPower(unit) ? `${unit.prefix}onOffStatus` : undefined,
    startsLaundry: command.commandName === 'startProgram' && isWashing(unit.appliance.record.applianceTypeName),
  });

/** The unit that a command names by its parameters or by those of its program; else one that can take it. */
function unitFor({ units, commands }: HomeAppliance, command: Command): Unit {
  const names = Object.keys({
    ...commands.startProgram?.[command.programName ?? '']?.parameters,
    ...command.parameters,
  });
  const named = units.find((unit) => names.some((name) => unit.owns(name)));
  return named ?? units.find((unit) => !obstacleOf(unit, command)) ?? units[0]!;
}

/** Until the next thing happens by itself: a delayed start, or the end of a program. */
function minutesLeftOf({ state, status, behaviour }: Unit) {
  if (state === 'scheduled') return Number(status.delayTime) || 0;
  return state === 'running' && behaviour.minutes ? Number(status.remainingTimeMM) || 0 : 0;
}

function driftOf({ behaviour, status }: Unit): Status | undefined {
  const changes = Object.entries(behaviour.drifts?.(status) ?? {}).filter(([name, value]) => status[name] !== value);
  return changes.length > 0 ? Object.fromEntries(changes) : undefined;
}

/** What a running unit reports, with the phase that its program is in when so many minutes are left. */
function atWork({ behaviour: { states, phases }, activity }: Unit, left = 0): Status {
  const { parameters = {} } = activity ?? {};
  const prPhase = phases && phaseAt(phases(parameters), Number(parameters.remainingTimeMM) || left, left);
  return { ...states.running, ...(prPhase && { prPhase }) };
}

/**
 * Simulates the appliances: they obey commands, and their time passes. The next steps are always derived from the
 * current status, whoever has changed it.
 */
export class Simulation {
  private readonly clock: Clock;
  private readonly minutes = new Map<Unit, () => void>();

  constructor(clock: Clock) {
    this.clock = clock;
  }

  /** Changes values as if the appliance had done it itself, and continues from there. */
  set(appliance: HomeAppliance, values: Status) {
    appliance.change(values);
    for (const unit of appliance.units) {
      const reaction = unit.behaviour.reacts?.(unit.withoutPrefix(values), unit.status);
      if (reaction) appliance.change(unit.withPrefix(reaction));
      this.goOn(unit);
    }
  }

  /** Moves a running program to the point with this many minutes left. */
  skipTo({ units }: HomeAppliance, minutesLeft: number) {
    for (const unit of units) if (unit.activity) this.runAt(unit, minutesLeft);
  }

  /** The reason why the appliance refuses the command; undefined if it doesn't. */
  obstacleTo(appliance: HomeAppliance, command: Command): string | undefined {
    return obstacleOf(unitFor(appliance, command), command);
  }

  execute(appliance: HomeAppliance, command: Command) {
    const unit = unitFor(appliance, command);
    const { states, minutes, obeys } = unit.behaviour;
    const parameters = given(unit, command.parameters);
    // For a program that runs until it's stopped, the stop command has to contain the switch to turn off.
    const switchedOff = Object.entries(parameters).filter(([name]) => !minutes && name in appliance.status);
    const actions: Partial<Record<string, () => void>> = {
      startProgram: () => this.start(unit, command),
      pauseProgram: () => this.change(unit, { ...states.paused }),
      resumeProgram: () => this.change(unit, states.running),
      stopProgram: () => this.finish(unit, 'stopped', Object.fromEntries(switchedOff)),
      setParameters: () => this.set(appliance, obeys?.(parameters, appliance.status) ?? parameters),
    };
    actions[command.commandName]?.();
  }

  private change(unit: Unit, values: Status) {
    this.set(unit.appliance, unit.withPrefix(values));
  }

  private goOn(unit: Unit) {
    if (!minutesLeftOf(unit) && !driftOf(unit)) {
      this.minutes.get(unit)?.();
      this.minutes.delete(unit);
    } else if (!this.minutes.has(unit)) {
      const pass = () => {
        this.minutes.delete(unit);
        this.passMinute(unit);
      };
      this.minutes.set(unit, this.clock.after(1, pass));
    }
  }

  private start(unit: Unit, { programName, parameters, attributes }: Command) {
    const { appliance, behaviour } = unit;
    const program = appliance.commands.startProgram?.[programName ?? ''] ?? {};
    const sent = unit.withoutPrefix(given(unit, parameters));
    const own = unit.withoutPrefix(mapCommandParameters(program.parameters));
    // Whatever a program proposes, it only waits if it's told to.
    const values: Status = { ...own, ...(own.delayTime && { delayTime: '0' }), ...sent };
    const minutes = behaviour.minutes && (behaviour.minutes(program, values) || USUAL_MINUTES);
    if (minutes) values.remainingTimeMM = String(minutes);
    const isDelayed = Number(values.delayTime) > 0 && behaviour.states.scheduled;
    appliance.startCycle(unit, { programName, parameters: values, attributes: { prStr: attributes?.prStr } }, () =>
      this.change(unit, {
        ...(isDelayed || atWork(unit, minutes)),
        ...(behaviour.reports?.(values, sent, unit.status) ?? values),
      }),
    );
  }

  private passMinute(unit: Unit) {
    const left = minutesLeftOf(unit) - 1;
    this.change(unit, { ...driftOf(unit) });
    if (left < 0) return;
    if (unit.state === 'scheduled') {
      const started = left === 0 && atWork(unit, Number(unit.status.remainingTimeMM));
      this.change(unit, { delayTime: String(left), ...started });
    } else if (left === 0) this.finish(unit, 'completed');
    else this.runAt(unit, left);
  }

  private runAt(unit: Unit, minutesLeft: number) {
    this.change(unit, { remainingTimeMM: String(minutesLeft), ...atWork(unit, minutesLeft) });
  }

  private finish(unit: Unit, how: 'completed' | 'stopped', more?: Status) {
    const { states, atRest } = unit.behaviour;
    const end = how === 'completed' && states.ended;
    this.change(unit, { ...more, ...atRest, ...(end || states.ready) });
    unit.appliance.endCycle(unit, how);
    if (!end) return;
    this.clock.after(SHOWS_END_MINUTES, () => {
      if (unit.state === 'ended') this.change(unit, states.ready);
    });
  }
}
