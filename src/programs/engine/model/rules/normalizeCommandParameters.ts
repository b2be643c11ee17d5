/*
 * Builds the records that a program opens with. A dictionary parameter whose key is in
 * COMMAND_PROGRAMS_MAP runs through the CommandParameter chain, and another one gets a plain
 * unregistered record. Only when all records exist do they go to applySpecificChecks together,
 * since its rules compare parameters with one another and with the program and model. Nothing is
 * kept between calls.
 */
import type { ShadowParameters } from '@/appliances/model/Appliance';
import {
  mapApplianceAttributes,
  type ApplianceModel,
  type ParameterDefinition,
  type ParameterDefinitions,
} from '@/appliances/model/ApplianceCommands';
import { parameterOf } from '@/appliances/model/parameterOf';
import { ownValueOf } from '../definitions';
import { NOT_REGISTERED, parameterRecord } from '../options/buildParameter';
import { COMMAND_PROGRAMS_MAP } from '../options/commandProgramsMap';
import { getBoxLiquid } from '../options/multiTank';
import type { ParameterView, ParameterViews } from '../options/ParameterView';
import type { RunningCommand, Values } from '../ProgramCommand';
import { firstGiven } from '../values';
import { CommandParameter } from './CommandParameter';
import { applySpecificChecks } from './openingRules';

interface ProgramToShow {
  dictionaryParameters: ParameterDefinitions;
  dictionaryAncillary?: ParameterDefinitions;
  programName: string;
  applianceType: string;
  applianceModel?: ApplianceModel;
  favorite?: { command?: { parameters?: Values } };
  currentRunCommand?: RunningCommand;
  isOnlyWashing?: boolean;
  /**
   * Read only for the liquid type of parameters that COMMAND_PROGRAMS_MAP doesn't have.
   */
  lastShadowParameters?: ShadowParameters | null;
}

/** The records of a program that is being opened: each parameter on its own, then the rules between them. */
export function normalizeCommandParameters(program: ProgramToShow): ParameterViews {
  const { dictionaryParameters, dictionaryAncillary = {}, applianceType, applianceModel, currentRunCommand } = program;
  const attributes = mapApplianceAttributes(applianceModel?.attributes);
  // Comes from the ancillary dictionary, whose entries get no records of their own. Both the chain
  // and the later rules need it.
  const programType = ownValueOf(dictionaryAncillary.programType);

  function unknownRecord(key: string, dictionaryParameter: ParameterDefinition) {
    const { typology, defaultValue, fixedValue } = dictionaryParameter;
    const liquidTypeValue = parameterOf(program.lastShadowParameters ?? {}, getBoxLiquid(key))?.parNewVal;
    // A default takes precedence over a fixed value, so a definition with default '2' and fixed
    // '1' opens at '2'.
    return parameterRecord(
      key,
      { typology, cluster: NOT_REGISTERED, value: firstGiven(defaultValue, fixedValue), dictionaryParameter },
      { liquidTypeValue, drawerType: attributes.drawerType },
    );
  }

  function recordOf(key: string, dictionaryParameter: ParameterDefinition): ParameterView {
    const parameter = COMMAND_PROGRAMS_MAP[key];
    if (!parameter) return unknownRecord(key, dictionaryParameter);
    const { option: options } = attributes;
    // The favourite and the running command are looked up under the dictionary's key, and either
    // may be undefined. The steps work on one shared builder, so keep their order.
    const record = CommandParameter.init({ dictionaryParameter, parameter, applianceType, programType, options })
      .firstStepSetSpecificApplianceProps()
      .setTypology()
      .setValue({
        favouriteParameterValue: program.favorite?.command?.parameters?.[key],
        currentRunParameterValue: currentRunCommand?.parameters?.[key],
      })
      .setOptions()
      .setOptionLabelSelected()
      .setVisibility({ currentRunParameter: currentRunCommand?.parameters })
      .removeUnusedProps()
      .getParameter();
    // Added after the chain, so the definition is on the record whatever removeUnusedProps drops.
    return { ...record, dictionaryParameter };
  }

  // An empty definition stands in for a null one, which unknownRecord couldn't destructure.
  const records = Object.entries(dictionaryParameters).map(([key, definition]) => [
    key,
    recordOf(key, definition ?? {}),
  ]);
  return applySpecificChecks(Object.fromEntries(records), {
    programName: program.programName,
    programType,
    applianceType,
    brand: applianceModel?.brand,
    attributes,
    dictionaryParameters,
    dictionaryAncillary,
    isOnlyWashing: program.isOnlyWashing ?? false,
    wasStartedOnAppliance: currentRunCommand?.attributes?.channel === 'appliance',
  });
}
