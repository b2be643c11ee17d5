import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import { describeProgram } from './describeProgram';
import type { FavoriteCardProps } from './FavoriteCard';

/** Makes the card of a command of the open appliance, which opens its detail. */
export function useProgramCard() {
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
