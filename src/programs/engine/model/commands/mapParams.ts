/*
 * Reduces parameter definitions to plain values, laying overrides over the defaults.
 */
import type { ParameterDefinition, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { isFixed } from '../definitions';
import type { Values } from '../ProgramCommand';
import { firstGiven } from '../values';

/**
 * A missing `mandatory` counts as 1, so only an explicit 0 can leave a parameter out.
 */
const isLeftOut = (definition: ParameterDefinition) =>
  Number(definition.mandatory ?? 1) === 0 &&
  (definition.defaultValue === undefined || (isFixed(definition) && definition.fixedValue === undefined));

/** A value for each definition that the appliance needs. An override never replaces a fixed value. */
export const mapParams = (definitions: ParameterDefinitions | undefined, overrides: Values = {}): Values =>
  Object.fromEntries(
    Object.entries(definitions ?? {}).flatMap(([name, definition]) => {
      if (!definition || isLeftOut(definition)) return [];
      // `in` lets an override of undefined replace the default too. Any `fixedValue` blocks
      // overrides, whatever the typology.
      if (name in overrides && definition.fixedValue === undefined) return [[name, overrides[name]]];
      return [[name, firstGiven(isFixed(definition) ? definition.fixedValue : definition.defaultValue)]];
    }),
  );
