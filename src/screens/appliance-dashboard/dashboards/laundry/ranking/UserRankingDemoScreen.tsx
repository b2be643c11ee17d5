/*
 * Lists the sample cycles as cards and links them to the active appliance's programs. A cycle's
 * title is both its text key and the name by which its program is looked up.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import { RankedCycleCard } from './components/RankedCycleCard';
import { cyclesMock } from './model/cyclesMock';

/** Programs by popularity. Those that the appliance has can be opened. */
export function UserRankingDemo() {
  const programs = useAppSelector(getStartProgram);
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  // Gives a handler only if the appliance has the program. Otherwise the card gets no handler and
  // is disabled, which also applies to all cards while the programs aren't loaded.
  const opening = (programName: string) =>
    programs?.[programName] && (() => navigateToProgramDetail({ program: { command: { programName } } }));
  return (
    <PageFrame>
      <Typography variant="body_md_regular">{translate('LAUNDRY.RANKING.ABOUT')}</Typography>
      <Box gap={12}>
        {cyclesMock.map((cycle) => (
          <RankedCycleCard key={cycle.id} cycle={cycle} onPress={opening(cycle.title)} />
        ))}
      </Box>
    </PageFrame>
  );
}
