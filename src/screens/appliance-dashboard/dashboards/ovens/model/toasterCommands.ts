/*
 * Finds the recipe in a toaster's command and tells from the last status whether the toaster waits
 * for a choice. Values come as definition objects or as plain strings; the two small readers give
 * undefined for the other kind, so lookups can be chained with `??`.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { TOMachineMode } from '@/appliances/model/machineModes';

type Values = Readonly<Record<string, ParameterDefinition | string | undefined>>;

/** A program from the catalogue with definitions, or a sent command with values. */
export interface ToasterCommand {
  programName?: string;
  title?: string;
  parameters?: Values;
  parametersFlat?: Readonly<Record<string, string>>;
  ancillaryParameters?: Values;
}

const fixedValueOf = (value: Values[string]) => (typeof value === 'object' ? value.fixedValue?.toString() : undefined);
export const plainValueOf = (value: Values[string]) => (typeof value === 'object' ? undefined : value?.toString());

/**
 * A fixed id comes before a plain one, which is looked up only in `parameters`.
 */
export function getTORecipeIdFromCommand({ parameters, ancillaryParameters }: ToasterCommand = {}) {
  return (
    fixedValueOf(parameters?.recipeId) ??
    fixedValueOf(ancillaryParameters?.recipeId) ??
    plainValueOf(parameters?.recipeId)
  );
}

/**
 * "NULL" and "0" also mean no recipe; "83" passes and gives the title "RECIPE.83#TO.TITLE".
 */
export const isRecipeId = (id: string | undefined): id is string => !!id && id !== 'NULL' && id !== '0';

export const toasterRecipeTitle = (id: string | undefined) => (isRecipeId(id) ? `RECIPE.${id}#TO.TITLE` : undefined);

/** Whether it's on and waits for a program to be selected. @public */
export function isToasterInPendingStatus(toaster: Pick<Appliance, 'lastShadow'> | undefined) {
  const { onOffStatus, machMode } = toaster?.lastShadow?.parameters ?? {};
  return onOffStatus?.parNewVal === '1' && machMode?.parNewVal === TOMachineMode.SELECTION_MODE;
}
