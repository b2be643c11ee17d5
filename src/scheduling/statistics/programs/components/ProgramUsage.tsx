import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import type { Period } from '@/_shared/blocks/statistics/model/periods';
import { BarChartMultiData } from '@/_shared/kuv-ui/components/visuals/BarChartMultiData';
import { translate } from '@/app/core/translate';
import type { ProgramUses } from '@/services/model/records/statistics';
import { LegendaList } from '../../components/LegendaList';
import { Panel } from '../../components/Panel';
import { getMomentPhoneLanguage } from '../../getMomentPhoneLanguage';
import {
  getProgramLegendArray,
  getRecipeLegendArray,
  getStackDataArray,
  ranked,
  usesOfKind,
} from '../model/programCharts';
import { MostUsedProgramCard } from './MostUsedProgramCard';

interface ProgramUsageProps {
  statistics: ProgramUses;
  period: Period;
  /** Else the recipes, by their courses. */
  byProgram: boolean;
}

const CARDS = 4;

/** The launches of each day, and below them what was launched most. */
export function ProgramUsage({ statistics, period, byProgram }: ProgramUsageProps) {
  const uses = usesOfKind(statistics, byProgram);
  const legend = byProgram ? getProgramLegendArray(uses) : getRecipeLegendArray(uses);
  if (legend.length === 0) return null;
  const range = { start: period.from, end: period.to };
  const mostUsed = ranked(uses, ({ title, programName }) => title || programName).slice(0, CARDS);

  return (
    <PageSection
      title={translate(byProgram ? 'OV.STATISTICS.MOST_USED_PROGRAM_TITLE' : 'OV.STATISTICS.MOST_USED_RECIPE_TITLE')}
    >
      <Panel title={translate('OV.STATISTICS.LAUNCHES_PER_DAY')}>
        <BarChartMultiData
          stackGraph
          stackBarsData={getStackDataArray(uses, range, period.unit === 'week', getMomentPhoneLanguage(), byProgram)}
        />
        <LegendaList data={legend.map(({ title, color, count }) => ({ label: title, color, value: count }))} />
      </Panel>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {mostUsed.map((item) => (
          <MostUsedProgramCard key={item.name} item={item} />
        ))}
      </Box>
    </PageSection>
  );
}
