/*
 * Turns a catalogue model into the dictionary of commands that the demo and the tests read. The
 * programs are created on each call, from the model's attributes, while notes such as the settings
 * go through `readCommand`.
 */
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { ApplianceType } from '../model/ApplianceType';
import type { Model } from './Model';
import { readCommand } from './programTable';

/** The command dictionary of a model, in the cloud's format. */
export function commandsOf(model: Model): ApplianceCommands {
  const { id, modelName, record, attributes, programs, settings, options } = model;
  const { applianceTypeName, brand, connectivity } = record;
  // Pausing and resuming share this one object, so changing either in place changes both.
  const control = readCommand({ onOffStatus: '1' });
  // The type's id is its position among the keys of `ApplianceType` plus one, so reordering them
  // renumbers the types.
  return {
    resultCode: '0',
    applianceModel: {
      id,
      name: modelName,
      code: modelName.replaceAll(' ', ''),
      applianceTypeId: Object.keys(ApplianceType).indexOf(applianceTypeName) + 1,
      applianceTypeName,
      brand,
      connectivity: connectivity || undefined,
      attributes: Object.entries(attributes).map(([parName, parValue]) => ({ parName, parValue })),
    },
    startProgram: programs(attributes),
    stopProgram: readCommand({ onOffStatus: '0' }),
    pauseProgram: control,
    resumeProgram: control,
    settings: { setParameters: readCommand(settings) },
    options,
  };
}
