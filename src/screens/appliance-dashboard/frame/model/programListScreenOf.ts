/*
 * Picks the program list's route: the type check comes first, whatever the flag, and null counts
 * as off.
 */
import { Screen } from '@/app/core/Screen';
import { isNC } from '@/appliances/model/ApplianceType';

export function programListScreenOf(type: string | undefined, isNewListEnabled: boolean | null) {
  if (isNC(type)) return Screen.CabinetProgramList;
  return isNewListEnabled ? Screen.ProgramsListPage : Screen.AllPrograms;
}
