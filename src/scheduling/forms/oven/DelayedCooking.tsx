import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useStore } from 'react-redux';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AppState } from '@/app/core/AppState';
import { timeOfDay, timeText } from '@/app/core/dates';
import { hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useStart } from '@/appliances/hooks/useStart';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { isMW } from '@/appliances/model/ApplianceType';
import { requestOf, type CommandPayload } from '@/appliances/model/CommandPayload';
import { getActiveApplianceCommands, getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { ReachNotes } from '@/screens/appliance-dashboard/components/ReachNotes';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { minutesOfPrTime } from '@/screens/appliance-dashboard/dashboards/ovens/model/cookDurations';
import { preheatMinutes, withSentMinutes } from '@/screens/appliance-dashboard/dashboards/ovens/model/ovenMinutes';
import { getCookingObstacle } from '@/screens/appliance-dashboard/dashboards/ovens/programs/state/cookingObstacles';
import { getProbeAtHand } from '@/screens/appliance-dashboard/dashboards/ovens/state/getProbeAtHand';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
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

const COMPACT_WINDOW = 880;

const tabs = [
  { value: 'start_at', key: 'AC.FREQUENCY_LIST.START_AT' },
  { value: 'end_at', key: 'AC.FREQUENCY_LIST.END_AT' },
] as const;

const momentOf = (time: number, now: number) => `${getDayString(time, now)}, ${timeText(timeOfDay(time))}`;

function Fact({ icon, text }: { icon: 'icon.cross.schedule' | 'icon.cross.time' | 'icon.cross.info'; text: string }) {
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <IconMonochrome name={icon} size="sm" />
      <Box flex={1}>
        <Typography variant="body_md_bold">{text}</Typography>
      </Box>
    </Box>
  );
}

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
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const { toastMessageV2 } = useNotification();
  const program = useAppSelector((state) => getStartProgram(state)?.[command.programName ?? '']);
  const obstacle = useAppSelector(getCookingObstacle);
  const reach = useReach();
  const { tempSelEmployedProbe1: target, idEmployedProbe1: idProbe } = command.parameters ?? {};
  const probeObstacle = useAppSelector((state) => Number(target) > 0 && getProbeAtHand(state, idProbe).probeObstacle);
  const isCompact = useWindowDimensions().height <= COMPACT_WINDOW;
  const now = useNow((time) => time - (time % MINUTE_MS));
  const duration = shownDuration(applianceType, isOwnRecipe(cooking) ? undefined : program, command.parameters);
  // The duration in the command determines the end, not the program's default.
  const commands = useAppSelector(getActiveApplianceCommands);
  const cookMinutes =
    (minutesOfPrTime(applianceType, command.parameters) ?? duration ?? 0) + preheatMinutes(command, commands);
  const [tab, setTab] = useState<(typeof tabs)[number]['value']>('start_at');
  const [times, setTimes] = useState({ start_at: firstTimeAfter(0, now), end_at: firstTimeAfter(cookMinutes, now) });
  const delayFacts = (time: number) =>
    [times[tab], tab === 'end_at' ? cookMinutes : 0, time, program?.parameters?.delayTime] as const;

  const { start, isStarting } = useStart<void>({
    send() {
      // Somebody may have started the oven at its panel meanwhile.
      const text = getCookingObstacle(store.getState());
      if (text) return toastMessageV2('', { text });
      const delay = delayUntil(...delayFacts(Date.now()));
      // The chosen time is now: a delay of 0 would start heating at once.
      if (delay === 0) return;
      const delayed = {
        ...withSentMinutes(delayedCommand(command, delay, cooking, program), commands),
        ...commandStamp(macAddress),
        macAddress,
        applianceType,
      };
      const originScreen = isOwnRecipe(cooking) ? AnalyticsScreen.OV_U_CREATE : cooking.originScreen;
      dispatch(appliancesSlice.actions.sendApplianceCommand({ ...requestOf(delayed), originScreen }));
      showDashboard();
    },
  });

  const delay = delayUntil(...delayFacts(now));
  const startsAt = now + delay * MINUTE_MS;
  const timeProblem = delay === 0 ? delayProblem(...delayFacts(now)) : undefined;
  const problem = obstacle ?? (probeObstacle ? translate(probeObstacle) : timeProblem);
  const save = {
    label: translate(isMW(applianceType) ? 'AC.GROUP_DASHBOARD.SCHEDULE' : 'OV.SCHEDULE_PROGRAM.SAVE_SCHEDULE'),
    isDisabled: problem !== undefined,
    disabledReason: problem,
    isLoading: isStarting,
    onPress: () => start(),
    testID: 'Save',
  };
  return (
    <PageFrame title={cooking.prTitle || programTitle(command.programName)} buttons={{ buttonPrimary: save }}>
      <Box gap={isCompact ? 16 : 32}>
        {!canDrive(reach) && <ReachNotes macAddress={macAddress} reach={reach} />}
        {!!program?.description && <FoldedDescription text={translate(program.description)} />}
        {duration !== null && (
          <Fact
            icon="icon.cross.schedule"
            text={translate('GLOBALS.GENERAL.LABELLED', {
              label: translate('GLOBALS.GENERAL.DURATION'),
              value: hoursAndMinutes(duration),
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
          value={times[tab]}
          onChange={(time) => setTimes({ ...times, [tab]: time })}
          minuteStep={MINUTE_STEP}
          isClockOf24
        />
        <Box
          gap={12}
          padding={16}
          borderRadiusKey="kuv_sem_border_radius_lg"
          backgroundColorKey="kuv_sem_color_surface_containerLow"
        >
          {timeProblem ? (
            <Fact icon="icon.cross.info" text={timeProblem} />
          ) : (
            <Fact
              icon="icon.cross.schedule"
              text={translate('SCHEDULES.STARTS', { moment: momentOf(startsAt, now) })}
            />
          )}
          {delay > 0 && cookMinutes > 0 && (
            <Fact
              icon="icon.cross.time"
              text={translate('SCHEDULES.READY', { moment: momentOf(startsAt + cookMinutes * MINUTE_MS, now) })}
            />
          )}
        </Box>
        <WaitingFoodNote minutes={delay} />
      </Box>
    </PageFrame>
  );
}
