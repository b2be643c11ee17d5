/*
 * Joins the content from `describeProgram` with the navigation to the program's page. The hooks
 * run once per render, and the returned function can then be called for any number of commands,
 * even inside a loop.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import { describeProgram } from './describeProgram';
import type { FavoriteCardProps } from './FavoriteCard';

/**
 * Returns a function that renders the card of a command for the active appliance. Pressing it opens the program's page.
 */
export function useProgramCard() {
  // Without a record of the active appliance, the cards are described as those of a washer.
  const appliance = useApplianceRecord() ?? { applianceTypeName: 'WM' };
  const programs = useAppSelector(getStartProgram);
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  return (program: FavoriteCommand): FavoriteCardProps => ({
    ...describeProgram(program, appliance, programs),
    onDetailPress: () =>
      navigateToProgramDetail({
        program,
        isOnlyWashing: program.command?.ancillaryParameters?.programType === WashingTypes.WASH,
      }),
  });
}
