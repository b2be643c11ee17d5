/*
 * Sends the commands of one model per appliance type that has programs to a simulated appliance,
 * with the app's dictionary complete, missing or odd. `homeWith` ties a store and a simulation to
 * the same appliance: `build` makes the payload from the state in the store, and `order` passes it
 * to the simulation and reduces the outcome to one word. The test starts the programs that are
 * visible remotely, sends the controls after each start, and then sends the settings that have a
 * default.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { createPerson } from '../../../cloud/accounts/Person';
import { catalogue } from '../../../cloud/appliances/catalogue';
import { Clock } from '../../../cloud/appliances/Clock';
import { Listeners } from '../../../cloud/appliances/Listeners';
import { Simulation } from '../../../cloud/appliances/Simulation';
import { createAppliance } from '../../../cloud/homes/createAppliance';
import { createKuvStore } from '@/app/shell/store';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import type { Model } from '@/appliances/catalogue/Model';
import { oddly } from '@/appliances/catalogue/oddly';
import { commandRequest } from '@/appliances/commandRequest';
import { isWashing } from '@/appliances/model/ApplianceType';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';
import { commandsRecord } from '@/appliances/model/commandsRecord';
import { appliances } from '@/appliances/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getWmWdSendCommandPayload } from './getWmWdSendCommandPayload';
import { unopenedToSend } from './model/draft/commandToSend';

const { actions, selectors } = appliancesSlice;

/**
 * Wraps `programs` instead of calling it, so the odd definitions still depend on the attributes
 * that the caller passes.
 */
const withOddPrograms = (model: Model): Model => ({
  ...model,
  programs: (attributes) => oddly(model.programs(attributes)),
});

/** A home with one appliance, of which the app may not know the dictionary yet. */
function homeWith(model: Model, isKnown: boolean) {
  const store = createKuvStore();
  store.register([appliances]);
  const own = createAppliance(
    createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' }),
    0,
    { model },
    new Listeners(),
  );
  const simulation = new Simulation(new Clock());
  const { macAddress } = own;
  // With a missing dictionary nothing is dispatched, and `commands` stays undefined both here and
  // for the caller.
  const commands = isKnown ? commandsRecord(commandsOf(model)) : undefined;
  if (commands) store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));

  function build(commandName: CommandName, programName = '', details: CommandDetails = {}): CommandPayload {
    // Taken anew for each command, since the one before may have changed the appliance. The clone
    // keeps the store from sharing objects with the simulation.
    store.dispatch(actions.storeAppliances([structuredClone(own.snapshot())]));
    const appliance = selectors.getAppliance(store.getState(), macAddress)!;
    if (!isWashing(appliance.applianceTypeName) || commandName === 'setParameters')
      return commandRequest(store.getState(), macAddress, commandName, details)!.sendCommandPayload;
    const source = { command: { programName } };
    const selected = unopenedToSend(commands && { appliance, commands }, source);
    return getWmWdSendCommandPayload(selected, commandName, commands, appliance);
  }

  return {
    /** What becomes of a command: the app says that it's impossible, or the appliance refuses or obeys. */
    order(...what: Parameters<typeof build>) {
      const command = build(...what);
      // An impossible command returns before the simulation sees it, so the appliance's state is
      // unchanged after "told".
      if (command.isImpossible) return 'told';
      const refusal = simulation.obstacleTo(own, command);
      if (!refusal) simulation.execute(own, command);
      return refusal ?? 'obeyed';
    },
    execute: (command: Parameters<Simulation['execute']>[1]) => simulation.execute(own, command),
    commands,
  };
}

/** The usual model of each type that has programs. */
const usual = [...new Map(catalogue.toReversed().map((model) => [model.record.applianceTypeName, model])).values()]
  .filter((model) => Object.keys(model.programs(model.attributes)).length > 0)
  .map((model) => [model.record.applianceTypeName, model] as const);

const knowledge = ['complete', 'missing', 'odd'] as const;

test.each(usual.flatMap(([type, model]) => knowledge.map((dictionary) => [type, dictionary, model] as const)))(
  '%s with a dictionary that is %s obeys each command, or the person is told',
  (_, dictionary, usualModel) => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const model = dictionary === 'odd' ? withOddPrograms(usualModel) : usualModel;
    const { startProgram = {}, settings } = commandsOf(model);
    // A program without `remoteVisible` counts as visible. The text comparison treats 1 and "1"
    // alike, while a fixed 0 drops the program.
    const programs = Object.entries(startProgram).filter(
      ([, program]) => String(program?.ancillaryParameters?.remoteVisible?.fixedValue ?? 1) === '1',
    );
    const starts = programs.map(([programName]) => {
      const home = homeWith(model, dictionary !== 'missing');
      const definition = home.commands?.startProgram[programName];
      const started = home.order('startProgram', programName, { definition, programName });
      // Nothing ran when the person was told, so the cycle is started directly. Without it, the
      // controls below would meet an appliance that isn't running.
      if (started === 'told') home.execute({ commandName: 'startProgram', programName });
      const controls = (['pauseProgram', 'resumeProgram', 'stopProgram'] as const).map((name) => home.order(name));
      return [programName, started, ...controls].join(' ');
    });
    // Only the start depends on the dictionary: pause, resume and stop must be obeyed without one
    // too.
    const expected = dictionary === 'missing' ? 'told' : 'obeyed';
    expect(starts).toEqual(programs.map(([name]) => `${name} ${expected} obeyed obeyed obeyed`));

    // One home takes the settings one after another, so each meets what the earlier ones left.
    // They come from the model and are therefore tried with a missing dictionary as well.
    const home = homeWith(model, dictionary !== 'missing');
    const changes = Object.entries(settings?.setParameters?.parameters ?? {}).flatMap(([name, is]) =>
      is?.defaultValue === undefined ? [] : home.order('setParameters', '', { choices: { [name]: is.defaultValue } }),
    );
    expect(changes.filter((outcome) => outcome !== 'obeyed')).toEqual([]);
  },
);
