/*
 * Shows the four savings of the last automatic cycle as cards, for washers and dishwashers alike.
 * Both use the same action, but each reads its result through its own selector. The record for a
 * washer also has load details and two ratings, so the component looks at the record's shape to
 * decide whether to add the title and WashingActions.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { isDW } from '@/appliances/model/ApplianceType';
import {
  DetergentEfficiencyIcon,
  EnergyConsumptionLow,
  TimeEfficiencyIcon,
  WaterEfficiencyIcon,
} from '@/generated/icons/statistics';
import type { CycleSavings, SmartAiStatistics } from '@/services/model/records/statistics';
import { PendingFigure } from '../../components/PendingFigure';
import { StatisticsCard } from '../../components/StatisticsCard';
import { statisticsSlice } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import type { SectionProps } from '../model/SectionProps';
import { NothingYet } from './NothingYet';
import { WashingActions } from './WashingActions';

const { actions, selectors } = statisticsSlice;

/**
 * Each share names a field that both kinds of record have. "as const" keeps these names as literal
 * types, which lets them index the record below.
 */
const savings = [
  { share: 'energySaving', caption: 'STATISTICS.SMART_AI_CYCLE.LESS_ENERGY', Icon: EnergyConsumptionLow },
  { share: 'waterSaving', caption: 'STATISTICS.SMART_AI_CYCLE.LESS_WATER', Icon: WaterEfficiencyIcon },
  { share: 'timeSaving', caption: 'STATISTICS.SMART_AI_CYCLE.LESS_TIME', Icon: TimeEfficiencyIcon },
  { share: 'detergentSaving', caption: 'STATISTICS.SMART_AI_CYCLE.LESS_DETERGENT', Icon: DetergentEfficiencyIcon },
] as const;

/**
 * Empty texture or loadSize keys are dropped before translation, so no stray separator is left.
 * The weight always comes last, even when it's the only part.
 */
const loadText = ({ texture, loadSize, weight }: SmartAiStatistics) =>
  [...[texture, loadSize].filter(Boolean).map((key) => translate(key)), withUnit(weight, 'kg')].join(' · ');

/** What the last automatic cycle has saved. A washing machine also tells what it has found in its drum. */
export function SmartAiCycle({ activeAppliance }: SectionProps) {
  // The type picks the selector and not the request: the action takes no arguments.
  const select = isDW(activeAppliance.applianceTypeName)
    ? selectors.getAutoCycleStatistics
    : selectors.getSmartAiCycleStatistics;
  const answer = useStatistics<SmartAiStatistics | CycleSavings | null>(actions.getStatisticsSmartAI(), select);
  // The status has to be checked first. Until the request is done, absent figures don't yet mean
  // that there was no cycle.
  if (answer.status) return <PendingFigure {...answer} />;
  const cycle = answer.figures;
  if (!cycle) return <NothingYet />;

  // Tests for the presence of the field and not its value, so a washer's record with an empty
  // texture still counts as one. For a dishwasher's savings this is undefined, which leaves out
  // the title and the ratings.
  const wash = 'texture' in cycle ? cycle : undefined;
  // The savings are fractions, so 0.25 is shown as 25 with a percent sign and no decimals. A width
  // of 40% with flexGrow puts two cards in a row.
  return (
    <Panel title={wash && loadText(wash)}>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {savings.map(({ share, caption, Icon }) => (
          <Box key={share} flexGrow={1} width="40%">
            <StatisticsCard
              drawing={<Icon fill={colors.veniceBlu} width={46} height={46} />}
              value={withUnit(cycle[share] * 100, '%', 0)}
              description={translate(caption)}
            />
          </Box>
        ))}
      </Box>
      {wash && <WashingActions effectiveness={wash.effectiveness} extraCare={wash.extraCare} />}
    </Panel>
  );
}
