/*
 * Draws the section for either programs or recipes: a stacked chart of launches per day, its
 * legend, and cards for the most used items. The uses are first narrowed to one kind, and the
 * chart, the legend and the cards are all computed from that result, so their counts agree. Names
 * stay text keys until they are shown, because colours and totals are matched by key.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import type { Period } from '@/_shared/blocks/statistics/model/periods';
import { BarChartMultiData } from '@/_shared/kuv-ui/components/charts/BarChartMultiData';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { isMW, isOV } from '@/appliances/model/ApplianceType';
import { mapAncillaries } from '@/appliances/model/commandValues';
import { getActiveApplianceBrand, getActiveApplianceType, getStartProgram } from '@/appliances/state/activeAppliance';
import { getHobIngredientIcon } from '@/screens/appliance-dashboard/dashboards/hobs/hobIcons';
import { getRightOvProgramTitle } from '@/screens/appliance-dashboard/dashboards/ovens/model/programNames';
import { ovenProgramIcon } from '@/screens/appliance-dashboard/dashboards/ovens/programIcons';
import type { ProgramUses } from '@/services/model/records/statistics';
import { LegendaList } from '../../components/LegendaList';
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
  /** If false, shows recipes by their courses. */
  byProgram: boolean;
}

const CARDS = 4;

/** The text key under which the open appliance shows a program: some brands have names of their own. */
function useProgramKey() {
  const brand = useAppSelector(getActiveApplianceBrand);
  const programs = useAppSelector(getStartProgram);
  // This inner function calls no hooks, so it may run inside the loops over the legend and the
  // cards.
  return (programName: string) => {
    // The name may be absent from the appliance's start programs, for instance the legend's key
    // for the other programs; the optional chaining then passes undefined on.
    const { nameVariants } = mapAncillaries(programs?.[programName]?.ancillaryParameters);
    return getRightOvProgramTitle({ brand }, programName, nameVariants);
  };
}

/** The launches of each day, and below them what was launched most. */
export function ProgramUsage({ statistics, period, byProgram }: ProgramUsageProps) {
  const keyOf = useProgramKey();
  const type = useAppSelector(getActiveApplianceType);
  // For other types the cards get no program icon at all.
  const hasProgramIcons = isOV(type) || isMW(type);
  // Days keep their keys even if their lists become empty here.
  const uses = usesOfKind(statistics, byProgram);
  const legend = byProgram ? getProgramLegendArray(uses) : getRecipeLegendArray(uses);
  // Without a launch of this kind the whole section is left out, title included. The return has to
  // stay below the hooks, whose order must not change between renders.
  if (legend.length === 0) return null;
  const range = { start: period.from, end: period.to };
  // Recipes are ranked by title here but by course in the legend: three dishes of one course make
  // one legend entry and up to three cards.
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
        <LegendaList data={legend.map(({ title, color, count }) => ({ label: keyOf(title), color, value: count }))} />
      </Panel>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {mostUsed.map((item) => (
          <MostUsedProgramCard
            key={item.name}
            item={{ ...item, title: item.title || keyOf(item.programName) }}
            programIcon={hasProgramIcons ? ovenProgramIcon(item.programName) : undefined}
            ingredientIcon={getHobIngredientIcon(item.mainIngredient)}
          />
        ))}
      </Box>
    </PageSection>
  );
}
