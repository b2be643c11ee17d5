import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { runningProgramOf } from '../model/runningProgram';

/** Which program runs, and how far it has come. */
export function ProgramProgress({ appliance, minutesLeft }: { appliance: Appliance; minutesLeft: number }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { macAddress, applianceTypeName, lastShadow } = appliance;
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const unit = unitInSight(appliance);
  const program = runningProgramOf(applianceTypeName, lastShadow?.parameters, commands?.startProgram, unit);
  if (!program) return null;

  const { title, facts, minutes = 0 } = program;
  return (
    <>
      {minutes > 0 && (
        <ProgressBar state="inProgressDeterminate" progress={100 * (1 - Math.min(minutesLeft, minutes) / minutes)} />
      )}
      <Typography variant="body_sm_regular" textAlign="center" color={colors.kuv_sem_color_onSurface_secondary}>
        {[translate(title), facts].filter(Boolean).join(' · ')}
      </Typography>
    </>
  );
}
