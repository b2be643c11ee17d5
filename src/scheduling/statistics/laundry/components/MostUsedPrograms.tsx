/*
 * Shows up to five programs with their run counts as bars relative to the highest count among
 * them. The order is the one received, as nothing is sorted here.
 */
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { translate } from '@/app/core/translate';
import { ShareBar } from '../../components/ShareBar';
import { mapProgramName } from '../model/loadEfficiency';
import type { SectionProps } from '../model/SectionProps';
import { NothingYet } from './NothingYet';

const SHOWN = 5;

export function MostUsedPrograms({ figures, activeAppliance }: SectionProps) {
  const programs = figures.mostUsedPrograms?.slice(0, SHOWN) ?? [];
  // This return also keeps Math.max from running on an empty list, where it would give -Infinity.
  if (programs.length === 0) return <NothingYet />;
  // Counts of 20 and 5 give bars of 100 and 25 percent.
  const most = Math.max(...programs.map(({ count }) => count));
  return (
    <Panel>
      {programs.map(({ programName, count }) => (
        <ShareBar
          key={programName}
          label={mapProgramName(programName, activeAppliance)}
          text={translate('STATISTICS.TIMES', { count })}
          percent={(100 * count) / most}
        />
      ))}
    </Panel>
  );
}
