/*
 * Lets a person choose when a program runs, by wheel, by typing or by a move to the cheap hours,
 * and offers the button that schedules it. All three ways end in `chooseTime`, and the resulting
 * run feeds the wheel, the times, the notes and the button. The typed text is kept apart from the
 * run, because it can be half finished while the last valid run still stands.
 */
import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { isWM } from '@/appliances/model/ApplianceType';
import { userSet24hFormat } from '@/platform/locale/localeSettings';
import { hasDryer } from '@/screens/appliance-dashboard/dashboards/laundry/state/hasDryer';
import { cheapestRun, type CheapHours } from '../model/cheapHours';
import type { ProgramToDelay } from '../model/ProgramToDelay';
import type { DelayedStartParams } from '../model/routes';
import { scheduleTabs, timeIn } from '../model/scheduleTabs';
import { runFrom, runNearest, runsOf } from '../model/timing';
import { useChosenRun } from '../useChosenRun';
import { useGoodnightChoice } from '../useGoodnightChoice';
import { useScheduleButton } from '../useScheduleButton';
import { CheapHoursNote } from './CheapHoursNote';
import { ProgramHeading } from './ProgramHeading';
import { RunTimes } from './RunTimes';
import { TimeSpinnerTab } from './TimeSpinnerTab';
import { TypedTime } from './TypedTime';
import { WeatherAtEnd } from './WeatherAtEnd';

interface Props {
  toDelay: ProgramToDelay;
  params: DelayedStartParams;
  /**
   * If undefined, no note about cheap hours is drawn and the reason for the delay is the person's
   * own time.
   */
  cheap: CheapHours | undefined;
  now: number;
}

/**
 * Gives the order of the segments. The values are also keys of `scheduleTabs`.
 */
const TABS = ['start_at', 'end_at'] as const;
const OPTIONS = 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS';

export function DelayedStartForm({ toDelay, params, cheap, now }: Props) {
  const { machine, type, timing } = toDelay;
  const { macAddress } = machine.appliance;
  const runs = runsOf(timing, now);
  const soonest = runFrom(timing, now, now);
  const cheapest = cheap && cheapestRun(runs, cheap);
  // Takes the run nearest to the suggestion, not the suggestion itself, which may lie between the
  // times on offer. A missing or zero value suggests nothing.
  const suggested = params.suggestedValue ? runNearest(timing, 'start', params.suggestedValue, now) : undefined;
  // A suggestion from the route comes before the cheapest run, and the soonest run is left if
  // there is neither.
  const proposed = suggested ?? cheapest ?? soonest;
  const { tab, run, onScheduleTabChange, chooseTime } = useChosenRun(timing, proposed, now, cheap?.reason);
  // `isGoodnight` is undefined where the choice isn't offered, which hides the toggle. While it is
  // true, the page shows no end time.
  const { isGoodnight, setIsGoodnight } = useGoodnightChoice(toDelay, run);
  const [typed, setTyped] = useState<{ text: string; time?: number }>({ text: '' });
  // "07:3" is unfinished, since it has text but no time. An empty field isn't, because the run
  // from the wheel then counts.
  const isUnfinished = typed.text !== '' && typed.time === undefined;
  const hangsOut = useAppSelector((state) => isWM(type) && !hasDryer(state, macAddress));
  // With unfinished text the hook gets a message, so the button can't pass over a time that the
  // person is still typing.
  const button = useScheduleButton(toDelay, params, isUnfinished ? translate('DELAYED_START.NO_TIME') : undefined);

  function takeTyped(text: string, time?: number) {
    // The text is stored even without a time, else the field couldn't show what is being typed.
    // The run changes only once there is a time.
    setTyped({ text, time });
    if (time !== undefined) chooseTime(time);
  }
  /** The time that was chosen last counts, also after one that is only half typed. */
  function chooseInstead(time: number) {
    // Emptying the field ends any unfinished state, which would otherwise still reach the button
    // after a valid choice on the wheel.
    setTyped({ text: '' });
    chooseTime(time);
  }
  // Depends on where the run starts and not on how it was chosen: a typed time within the cheap
  // hours gets their reason as well.
  const reason = cheap?.isCheap(run.start) ? cheap.reason : 'ownTime';
  return (
    <PageFrame buttons={{ buttonPrimary: button({ run, reason, isGoodnight }) }}>
      <Box gap={16}>
        <ProgramHeading {...toDelay} />
        {!!timing.duration && (
          <SegmentedControl
            accessibilityLabel={translate('DELAYED_START.WHEN')}
            segments={TABS.map((value) => ({ value, label: translate(scheduleTabs[value].label) }))}
            value={tab}
            onChange={(next) => {
              // The typed text was meant for the other tab, where it stood for a start instead of
              // an end or the reverse.
              setTyped({ text: '' });
              onScheduleTabChange(next);
            }}
          />
        )}
        <TimeSpinnerTab key={tab} tab={tab} runs={runs} chosen={run} onChoose={chooseInstead} />
        {/* Without am or pm, which the number keypad lacks, half past six could be either. The wheel has both. */}
        {userSet24hFormat() && (
          <TypedTime text={typed.text} onType={takeTyped} earliest={timeIn(tab, soonest)} step={timing.step} />
        )}
        <Panel>
          <RunTimes start={run.start} end={isGoodnight ? undefined : run.end} />
          {cheap && (
            <CheapHoursNote cheap={cheap} run={run} onMove={cheapest && (() => chooseInstead(timeIn(tab, cheapest)))} />
          )}
          {(hangsOut || params.badWeatherProp) && <WeatherAtEnd macAddress={macAddress} end={run.end ?? run.start} />}
        </Panel>
        {isGoodnight !== undefined && (
          <List.Item>
            <Item.Semantic
              title={translate(`${OPTIONS}.GOODNIGHT`)}
              description={translate(`${OPTIONS}.GOODNIGHT_DESCRIPTION`)}
              interactionType="toggle"
              isSelected={isGoodnight}
              onPress={() => setIsGoodnight(!isGoodnight)}
            />
          </List.Item>
        )}
      </Box>
    </PageFrame>
  );
}
