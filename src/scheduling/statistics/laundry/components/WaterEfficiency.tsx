/*
 * Compares the water of a dishwasher's last cycle with washing up by hand, which is the full bar
 * of 100 percent. The efficiency leads to the saving, and both go into
 * getWaterEfficiencyPercentage, whose first entry describes the cycle's bar.
 */
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { momentText } from '@/app/core/dates';
import { LegendaList } from '../../components/LegendaList';
import { ShareBar } from '../../components/ShareBar';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { SectionProps } from '../model/SectionProps';
import {
  getWaterEfficiencyPercentage,
  getWaterEfficiencySavingValue,
  getWaterEfficiencyValue,
  waterEfficiencyLegenda,
} from '../model/waterEfficiency';
import { NothingYet } from './NothingYet';

/** The last cycle's water beside what washing up by hand takes. */
export function WaterEfficiency({ figures: { lastCycle }, isDemoMode }: SectionProps) {
  const today = useToday();
  const efficiency = getWaterEfficiencyValue(lastCycle);
  const saving = getWaterEfficiencySavingValue(isDemoMode, efficiency, lastCycle?.programName);
  // Without an efficiency the remaining share passed on is 1, and the flag before it tells that
  // the value was missing. An empty result leaves bar undefined, which ends in NothingYet.
  const [bar] = getWaterEfficiencyPercentage(isDemoMode, !!efficiency, saving, lastCycle, 1 - (efficiency ?? 0), 'DW');
  if (!bar) return <NothingYet />;
  // savingValue is in percent while the other two legend values are fractions: a saving of 70
  // gives handwash 1, dishwasher 0.3 and savings 70.
  return (
    <Panel>
      <ShareBar label={translate('STATISTICS.WATER_EFFICIENCY.BY_HAND')} percent={100} color="blue-700" />
      <ShareBar
        label={bar.program}
        text={momentText(bar.date, today)}
        percent={(100 * bar.current) / bar.max}
        color="blue-600"
      />
      <LegendaList
        data={waterEfficiencyLegenda({ handwash: 1, dishwasher: 1 - bar.savingValue / 100, savings: bar.savingValue })}
      />
    </Panel>
  );
}
