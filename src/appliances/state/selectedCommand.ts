import type { AppState } from '@/app/core/AppState';
import { SendCommandOrigin } from '../model/CommandPayload';
import { getSettingsSetParameters } from './activeAppliance';
import { selectedCommandSlice, type SelectedCommand } from './selectedCommandSlice';

export const { getSelectedCommand } = selectedCommandSlice.selectors;
/** Whether a command, sent or selected, comes from a favourite. */
export function isFavouriteType(selected: SelectedCommand | null | undefined): boolean {
  const { origin, attributes, command } = { ...selected } as Record<string, any>;
  return [origin, attributes?.origin, command?.origin, command?.attributes?.origin].includes(
    SendCommandOrigin.FavoriteProgram,
  );
}

/** A refrigerating cabinet whose two operation modes can be set. */
export function getHasCabinetSettings(state: AppState): boolean {
  const parameters = getSettingsSetParameters(state)?.parameters;
  return Boolean(parameters?.operationModeRefrigerating && parameters.operationModeFreezing);
}
