/*
 * Derives the zones and their card rows from the current status.
 */
import { sectionsOf } from '../model/sectionsOf';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

export const useRefrigeratorCommands = () => sectionsOf(useRefrigeratorStatus());
