/*
 * Shows what was launched on the active appliance in a chosen week or month. The period goes into
 * the request, `useStatistics` returns the figures with a status and a retry, and the same figures
 * feed two sections, one for programs and one for recipes.
 */
import { StatisticsPage } from '@/_shared/blocks/statistics/StatisticsPage';
import { usePeriods } from '@/_shared/blocks/statistics/usePeriods';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { NewFeatureBanner } from '@/screens/content/banners/components/NewFeatureBanner';
import { OldFiguresNote } from '../components/OldFiguresNote';
import { periodRequest } from '../model/periodRequest';
import { statisticsSlice } from '../state/statisticsSlice';
import { useNewStatistics } from '../useNewStatistics';
import { useStatistics } from '../useStatistics';
import { ProgramUsage } from './components/ProgramUsage';

const { actions, selectors } = statisticsSlice;

/** Which programs and recipes were started in an oven, a microwave or a small kitchen appliance. */
export function CommonsStatisticsScreen() {
  const macAddress = useMacAddress();
  const applianceType = useAppSelector(getActiveApplianceType);
  // The charts below label their bars by weekday or by day of the month, so a longer unit would
  // not fit them.
  const periods = usePeriods(['week', 'month']);
  const { period } = periods;
  useNewStatistics();

  const answer = useStatistics(
    actions.retrieveOvStatistics({ ...periodRequest(macAddress, period), applianceType }),
    selectors.getOvStatistics,
  );
  // Figures are stored by MAC address. The empty object lets the lines below run before there is
  // an entry for this appliance.
  const statistics = answer.figures?.[macAddress] || {};
  // Days with empty lists count as nothing: { '2024-05-01': [] } flattens to no entries. The
  // request's own status goes first, so a page that is still loading isn't called empty.
  const isEmpty = Object.values(statistics).flat().length === 0;

  return (
    <StatisticsPage
      title={translate('STATISTICS.TITLE')}
      periods={periods}
      status={answer.status ?? (isEmpty ? 'empty' : undefined)}
      onRetry={answer.retry}
      emptyState={{ illustrationName: 'NO_DATA', description: translate('OV.STATISTICS.EMPTY') }}
    >
      <OldFiguresNote {...answer} />
      <NewFeatureBanner page="STATISTICS" resetMargin />
      <ProgramUsage statistics={statistics} period={period} byProgram />
      <ProgramUsage statistics={statistics} period={period} byProgram={false} />
    </StatisticsPage>
  );
}
