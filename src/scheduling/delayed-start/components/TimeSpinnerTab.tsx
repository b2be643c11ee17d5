import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { timeOfDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { scheduleTabs, timeIn, type ScheduleTab } from '../model/scheduleTabs';
import type { Run } from '../model/timing';

interface Props {
  tab: ScheduleTab;
  runs: readonly Run[];
  chosen: Run;
  onChoose: (time: number) => void;
}

const TEXT_SIZES = { chosen: 26, other: 18 };

/** A wheel with only those times that the appliance supports. They are within a day, and the page tells which one. */
export function TimeSpinnerTab({ tab, runs, chosen, onChoose }: Props) {
  const times = runs.map((run) => timeIn(tab, run));
  return (
    <NumberWheel
      accessibilityLabel={translate(scheduleTabs[tab].label)}
      data={times.map((value) => ({ value, label: timeText(timeOfDay(value)) }))}
      value={timeIn(tab, chosen)}
      onChange={onChoose}
      height={144}
      rowHeight={48}
      textSizes={TEXT_SIZES}
    />
  );
}
