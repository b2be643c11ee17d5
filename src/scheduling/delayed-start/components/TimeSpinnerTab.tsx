import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { timeOfDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { getDayString } from '../../model/scheduleRows';
import { scheduleTabs, timeIn, type ScheduleTab } from '../model/scheduleTabs';
import type { Run } from '../model/timing';

interface Props {
  tab: ScheduleTab;
  runs: readonly Run[];
  chosen: Run;
  onChoose: (time: number) => void;
}

const TEXT_SIZES = { chosen: 26, other: 18 };

/** A wheel with only those times that the appliance supports. */
export function TimeSpinnerTab({ tab, runs, chosen, onChoose }: Props) {
  const today = useToday();
  const times = runs.map((run) => timeIn(tab, run));
  return (
    <NumberWheel
      accessibilityLabel={translate(scheduleTabs[tab].label)}
      data={times.map((value) => ({ value, label: `${getDayString(value, today)}, ${timeText(timeOfDay(value))}` }))}
      value={timeIn(tab, chosen)}
      onChange={onChoose}
      height={144}
      rowHeight={48}
      textSizes={TEXT_SIZES}
    />
  );
}
