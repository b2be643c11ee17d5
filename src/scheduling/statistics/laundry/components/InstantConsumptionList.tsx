/*
 * Lists the energy of recent programs as bars, each measured against the thirstiest one shown.
 * Programs from the store and from the response are joined into one history, which
 * startsWithEnergy turns into the entries to show. Because the store can supply entries by itself,
 * the list may appear before the request has finished.
 */
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { momentText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { withUnit } from '@/app/core/units';
import { useToday } from '@/app/core/useToday';
import { getActiveApplianceCommands, getActiveApplianceLastCommands } from '@/appliances/state/activeAppliance';
import { PendingFigure } from '../../components/PendingFigure';
import { ShareBar } from '../../components/ShareBar';
import { statisticsSlice } from '../../state/statisticsSlice';
import { useStatistics } from '../../useStatistics';
import { mapProgramName } from '../model/loadEfficiency';
import type { SectionProps } from '../model/SectionProps';
import { startsWithEnergy } from '../model/startsWithEnergy';
import { NothingYet } from './NothingYet';

const { actions, selectors } = statisticsSlice;
/**
 * The upper limit for the rows. It's applied after startsWithEnergy, so it counts finished entries
 * and not raw commands.
 */
const SHOWN = 5;

/** The energy of the last programs. The response may be an hour old, so newer programs are added from the store. */
export function InstantConsumptionList({ activeAppliance, request }: SectionProps) {
  const today = useToday();
  const commands = useAppSelector(getActiveApplianceCommands);
  const latest = useAppSelector(getActiveApplianceLastCommands);
  const answer = useStatistics(
    actions.retrieveLastCommandsDetails(request.macAddress),
    selectors.getLastCommandsDetails,
  );

  // The store's programs stand before those of the response, and either source may still be
  // missing.
  const history = [...(latest ?? []), ...(answer.figures || [])];
  const starts = startsWithEnergy(history, activeAppliance, request, commands).slice(0, SHOWN);
  // A pending or failed request matters just when there is nothing to list. Without a status, an
  // empty list means that there are no programs to tell of.
  if (starts.length === 0) return answer.status ? <PendingFigure {...answer} /> : <NothingYet />;
  // A missing kWh counts as 0 here and in the bar length. With 0.5 and 1 kWh the bars are 50 and
  // 100 percent long.
  const most = Math.max(...starts.map(({ kWh }) => kWh || 0));
  return (
    <Panel>
      {starts.map(({ programName, timestamp, kWh }) => (
        <ShareBar
          key={timestamp}
          label={mapProgramName(programName, activeAppliance)}
          note={momentText(timestamp, today)}
          text={withUnit(kWh, 'kWh', 2)}
          percent={(100 * (kWh ?? 0)) / most}
        />
      ))}
    </Panel>
  );
}
