/*
 * Builds the cloud's answer for one appliance from its type's table and the model's own data. It
 * keeps the same shape for a type without a table, with empty programs, settings and options.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { commandTables } from './commandTables';
import { readCommand } from './programTable';

type Model = Pick<Appliance, 'applianceTypeName' | 'brand' | 'connectivity' | 'modelName' | 'code'> & {
  attributes?: Record<string, string>;
};

/** Everything that an appliance of the demo can be told, as the cloud would tell it. */
export function getDemoCommands({ applianceTypeName: type, attributes, ...model }: Model): ApplianceCommands {
  // The platform is handed on because a table may depend on it.
  const table = (type in ApplianceType && commandTables[type as ApplianceType]?.(attributes?.platform)) || {};
  const { programs = {}, settings = {}, options = {} } = table;
  // The model's own attributes come last and win over those of its type.
  const parNames = { ...table.attributes, ...attributes };
  // Pausing and resuming share this one object, so changing one would change the other.
  const control = readCommand({ onOffStatus: '1' });
  // The type's id is its place in the enum plus 1, which gives 0 for an unknown type.
  return {
    resultCode: '0',
    applianceModel: {
      id: `demo-${type}`,
      name: model.modelName ?? type,
      code: model.code,
      applianceTypeId: Object.keys(ApplianceType).indexOf(type) + 1,
      applianceTypeName: type,
      brand: model.brand,
      connectivity: model.connectivity || undefined,
      attributes: Object.entries(parNames).map(([parName, parValue]) => ({ parName, parValue })),
    },
    startProgram: programs,
    stopProgram: readCommand({ onOffStatus: '0' }),
    pauseProgram: control,
    resumeProgram: control,
    settings: { setParameters: readCommand(settings) },
    options,
  };
}
