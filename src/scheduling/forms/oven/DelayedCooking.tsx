/*
 * Lets the user pick a start or an end time for a cooking command and sends that command with the
 * matching delay. The component stores just the open tab and the times turned on the wheels; the
 * rest is derived on each render from these, the store and the present minute. The cooking time
 * leads to the minutes before the picked time, these lead to the delay, and the delay feeds the
 * texts, the state of the Save button and the command. What the page announces and what it sends
 * therefore rest on the same number.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { timeOfDay, timeText } from '@/app/core/dates';
import { hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isMW } from '@/appliances/model/ApplianceType';
import { requestOf, type CommandPayload } from '@/appliances/model/CommandPayload';
import { getActiveApplianceCommands, getStartProgram } from '@/appliances/state/activeAppliance';
import { ReachNotes } from '@/screens/appliance-dashboard/components/ReachNotes';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { minutesOfPrTime } from '@/screens/appliance-dashboard/dashboards/ovens/model/cookDurations';
import { preheatMinutes } from '@/screens/appliance-dashboard/dashboards/ovens/model/ovenMinutes';
import { untilDoneText } from '@/screens/appliance-dashboard/dashboards/ovens/options/model/cookingSettings';
import { useCookingStart } from '@/screens/appliance-dashboard/dashboards/ovens/programs/start/useCookingStart';
import { getProbeAtHand } from '@/screens/appliance-dashboard/dashboards/ovens/state/getProbeAtHand';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import { StartRemark } from '../../delayed-start/components/StartRemark';
import { getDayString } from '../../model/scheduleRows';
import {
  delayedCommand,
  delayProblem,
  delayUntil,
  firstTimeAfter,
  isOwnRecipe,
  MINUTE_STEP,
  shownDuration,
  type CookingToSchedule,
} from '../model/delayedCooking';
import { programTitle } from '../model/stepValues';
import { FoldedDescription } from './FoldedDescription';
import { WaitingFoodNote } from './WaitingFoodNote';

/**
 * A height of exactly 880 still counts as compact, which halves the gap between the blocks from 32
 * to 16.
 */
const COMPACT_WINDOW = 880;

/**
 * The literal types are needed: Tab is drawn from these values, and it also names the keys of the
 * chosen times.
 */
const tabs = [
  { value: 'start_at', key: 'AC.FREQUENCY_LIST.START_AT' },
  { value: 'end_at', key: 'AC.FREQUENCY_LIST.END_AT' },
] as const;
type Tab = (typeof tabs)[number]['value'];

const momentOf = (time: number, now: number) => `${getDayString(time, now)}, ${timeText(timeOfDay(time))}`;

interface Props {
  appliance: ApplianceRecord;
  cooking: CookingToSchedule;
  command: CommandPayload;
}

/** Lets an oven or a microwave start at a time, or be done by one. */
export function DelayedCooking({
  appliance: { macAddress, applianceTypeName: applianceType },
  cooking,
  command,
}: Props) {
  const program = useAppSelector((state) => getStartProgram(state)?.[command.programName ?? '']);
  const { start, obstacle, isStarting } = useCookingStart();
  const reach = useReach();
  const { tempSelEmployedProbe1: target, idEmployedProbe1: idProbe } = command.parameters ?? {};
  // A missing target becomes NaN, which isn't greater than 0, so both no target and a target of 0
  // mean that the cooking ends by time.
  const endsByProbe = Number(target) > 0;
  // Without a probe target this is false and the probe isn't looked up, so its absence can't block
  // a program that doesn't need it.
  const probeObstacle = useAppSelector((state) => endsByProbe && getProbeAtHand(state, idProbe).probeObstacle);
  const isCompact = useWindowDimensions().height <= COMPACT_WINDOW;
  const now = usePresentMinute();
  // For an own recipe no program is passed, so the duration can't come from a program's defaults.
  // The result may be null, and then the duration line is left out.
  const duration = shownDuration(applianceType, isOwnRecipe(cooking) ? undefined : program, command.parameters);
  // The duration in the command determines the end, not the program's default. With the probe the end isn't known.
  const commands = useAppSelector(getActiveApplianceCommands);
  // Preheating is added whichever source the duration has: 40 minutes of cooking and 13 of
  // preheating make 53. The result of 0 with a probe hides the choice between start and end as
  // well as the line that says when the food is ready.
  const cookMinutes = endsByProbe
    ? 0
    : (minutesOfPrTime(applianceType, command.parameters) ?? duration ?? 0) + preheatMinutes(command, commands);
  const [tab, setTab] = useState<Tab>('start_at');
  // A tab has no entry until its wheels are turned, so its proposal keeps moving with the clock.
  // Afterwards the turned time stays, even while the other tab is open.
  const [chosen, setChosen] = useState<{ [Of in Tab]?: string }>({});
  // An end time has the whole cooking before it, a start time nothing.
  const minutesBefore = tab === 'end_at' ? cookMinutes : 0;
  const time = chosen[tab] ?? firstTimeAfter(minutesBefore, now);
  // One tuple serves both the delay and the explanation of why there is none, so the two can't be
  // worked out from different facts.
  const delayFacts = [time, minutesBefore, now, program?.parameters?.delayTime] as const;
  const delay = delayUntil(...delayFacts);

  function startLater() {
    // The delay counts from the minute that the page shows.
    const timestamp = new Date(now).toISOString();
    // The last three fields come after the command's own, so the present timestamp and this
    // appliance replace whatever the command carried.
    const delayed = { ...delayedCommand(command, delay, cooking, program), timestamp, macAddress, applianceType };
    // An own recipe is reported under a fixed screen, while other cooking names the screen that it
    // came from.
    const originScreen = isOwnRecipe(cooking) ? AnalyticsScreen.OV_U_CREATE : cooking.originScreen;
    start({ ...requestOf(delayed), originScreen });
  }

  // On the end tab this is the derived start, not the picked time. At 12:00 a delay of 307 minutes
  // gives 17:07, and with 53 minutes of cooking the food is ready at 18:00.
  const startsAt = now + delay * MINUTE_MS;
  // A delay of 0 stands for a time that can't be used, and only then is a reason asked for.
  const timeProblem = delay === 0 ? delayProblem(...delayFacts) : undefined;
  // The first reason wins: what hinders any start, then the probe, then the time. The panel below
  // shows the time's problem regardless of which one disables the button.
  const problem = obstacle ?? (probeObstacle ? translate(probeObstacle) : timeProblem);
  // The reason and the disabled state come from the same value, so the button is never disabled
  // without a text to explain it.
  const save = {
    label: translate(isMW(applianceType) ? 'AC.GROUP_DASHBOARD.SCHEDULE' : 'OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE'),
    isDisabled: problem !== undefined,
    disabledReason: problem,
    isLoading: isStarting,
    onPress: startLater,
    testID: 'Save',
  };
  // The key on the wheels mounts them anew when the tab changes, so they begin at that tab's time
  // instead of keeping the position of the other. In the probe's text the default duration is
  // spread first, so a prTime in the command overrides it.
  return (
    <PageFrame title={cooking.prTitle || programTitle(command.programName)} buttons={{ buttonPrimary: save }}>
      <Box gap={isCompact ? 16 : 32}>
        {!canDrive(reach) && <ReachNotes macAddress={macAddress} reach={reach} />}
        {!!program?.description && <FoldedDescription text={translate(program.description)} />}
        {duration !== null && (
          <StartRemark
            isBold
            icon="icon.cross.schedule"
            text={translate('GLOBALS.GENERAL.LABELLED', {
              label: translate('GLOBALS.GENERAL.DURATION'),
              value: endsByProbe
                ? untilDoneText(
                    { prTime: String(duration), ...command.parameters },
                    { program, isMWProgram: isMW(applianceType) },
                  )
                : hoursAndMinutes(duration),
            })}
          />
        )}
        {cookMinutes > 0 && (
          <SegmentedControl
            accessibilityLabel={translate('AC.PROGRAM_SCHEDULE.TIME')}
            segments={tabs.map(({ value, key }) => ({ value, label: translate(key) }))}
            value={tab}
            onChange={setTab}
          />
        )}
        <TimeWheels
          key={tab}
          value={time}
          onChange={(turned) => setChosen({ ...chosen, [tab]: turned })}
          minuteStep={MINUTE_STEP}
          isClockOf24
        />
        <Panel>
          {timeProblem ? (
            <StartRemark isBold icon="icon.cross.info" text={timeProblem} />
          ) : (
            <StartRemark
              isBold
              icon="icon.cross.schedule"
              text={translate('SCHEDULES.STARTS', { moment: momentOf(startsAt, now) })}
            />
          )}
          {delay > 0 && cookMinutes > 0 && (
            <StartRemark
              isBold
              icon="icon.cross.time"
              text={translate('SCHEDULES.READY', { moment: momentOf(startsAt + cookMinutes * MINUTE_MS, now) })}
            />
          )}
        </Panel>
        <WaitingFoodNote minutes={delay} />
      </Box>
    </PageFrame>
  );
}
