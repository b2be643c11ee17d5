/*
 * Turns the dishes of the session into one oven command. The recipes' temperatures give the draft
 * its initial temperature, and durations edited here are merged into the dishes by place. From
 * these come the total duration and the problems that keep the user from starting. An immediate
 * and a scheduled start both pass through startWith, which builds the request and hands it to
 * useCookingStart; deliver then dispatches it and leaves for the dashboard.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useCallText } from '@/app/frame/permissions/useCallText';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isOvenVision } from '../../ovens/model/ovenLines';
import { preheatMinutes } from '../../ovens/model/ovenMinutes';
import { offerFor } from '../../ovens/options/model/cookingSettings';
import { CookingButtons } from '../../ovens/programs/detail/CookingButtons';
import { CookingSettings } from '../../ovens/programs/detail/CookingSettings';
import { useCookingDraft } from '../../ovens/programs/detail/useCookingDraft';
import { isTooHot } from '../../ovens/programs/model/cookingDraft';
import { useCookingStart } from '../../ovens/programs/start/useCookingStart';
import { getCleaningType } from '../../ovens/state/ovenFacts';
import { DurationList } from './DurationList';
import { dishesOf, programDuration, temperaturesOf } from './model/dishes';
import { delayOf, type Schedule } from './model/schedule';
import { multilevelRequest } from './multilevelRequest';
import { ScheduleDrawer } from './ScheduleDrawer';
import { getSession } from './state/multilevelFacts';

/** If the recipes' temperatures differ by more than this, a warning is shown. */
const CLOSE_DEGREES = 20;

/**
 * For 180 and 200 it's 380 / 2 = 190. An empty list would give 0 / 0, which is NaN, so at least
 * one number is needed.
 */
const meanOf = (numbers: readonly number[]) => numbers.reduce((sum, each) => sum + each, 0) / numbers.length;

/** The durations and the common temperature of the dishes, and the start, now or scheduled. */
export function NewCooking({ oven, programName }: { oven: ApplianceRecord; programName: string }) {
  const dispatch = useAppDispatch();
  const session = useAppSelector(getSession);
  const commands = useAppSelector(getActiveApplianceCommands);
  const callText = useCallText();
  const cleaningType = useAppSelector(getCleaningType);
  // The code below takes the first as the lowest and the last as the highest, so it relies on
  // ascending order.
  const temperatures = temperaturesOf(session, { isVision: isOvenVision(oven), cleaningType });
  // The mean goes in as text, like the other command parameters here: 180 and 200 make '190'.
  const cooking = useCookingDraft({ command: { programName, parameters: { tempSel: String(meanOf(temperatures)) } } });
  // Holds just the durations edited here, keyed by the dish's place in the session. It starts
  // empty, so dishesOf has to find a duration for the other dishes itself.
  const [durations, setDurations] = useState<Record<number, number>>({});
  const [isScheduling, setIsScheduling] = useState(false);

  const { draft, bounds } = cooking;
  const { program } = bounds;
  const dishes = dishesOf(session, durations);
  // Read from the draft and not from the recipes, so the request carries what was last set in
  // CookingSettings.
  const { tempSel, preheatStatus } = draft.command.parameters;
  // Preheating counts towards both the limit and a scheduled end. If the dishes need 80 minutes
  // and preheating 10, it's 90.
  const duration = programDuration(dishes) + preheatMinutes(draft.command, commands);
  // Taking the last offer as the longest needs an ascending offer. An empty one sets no limit,
  // since no duration exceeds Infinity.
  const longest = offerFor('DURATION', bounds).at(-1) ?? Infinity;
  // Without temperatures both are 0 and no warning appears. The comparison below is strict: 170
  // and 190 are exactly 20 apart and give none, while 170 and 195 do.
  const [lowest = 0, highest = 0] = [temperatures[0], temperatures.at(-1)];

  // Handed to useCookingStart, which calls it with the request given to start.
  function deliver(request: SendCommandRequest) {
    dispatch(appliancesSlice.actions.sendApplianceCommandMultilevel(request));
    showDashboard();
  }
  const { start, obstacle, isStarting } = useCookingStart({ deliver });

  // Without a schedule this is an immediate start.
  function startWith(schedule?: Schedule) {
    // The time is read on confirming and not on rendering, so minutes spent in the drawer are
    // taken into account.
    const delayTime = delayOf(schedule, duration, Date.now(), program?.parameters?.delayTime);
    // The chosen time has been reached meanwhile. Without a delay the oven would start at once, so ask again.
    if (schedule && delayTime === '0') return setIsScheduling(true);
    // The request may turn out empty, and then nothing is started and the page stays.
    const request = multilevelRequest({ programName, dishes, tempSel, preheatStatus, delayTime }, oven, commands);
    if (request) start(request);
  }

  // Each check yields a text key or false, and find returns the first key. A dish without a
  // duration is thus reported before a program that is too long. If all checks pass, problem is
  // undefined.
  const problem = [
    dishes.some((dish) => dish.duration <= 0) && 'MULTILEVEL.NEEDS_DURATION',
    duration > longest && 'MULTILEVEL.TOO_LONG',
    isTooHot(draft, bounds) && 'COOKING_DETAIL.LOWER_TEMPERATURE',
  ].find((key) => key !== false);

  // An obstacle from useCookingStart takes precedence over a problem found here. The caution
  // depends on the number of different durations: 30 and 30 leave one in the set and show nothing,
  // 30 and 80 leave two. onStart wraps startWith so that no press event can arrive as a schedule,
  // whereas the drawer passes its schedule directly.
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <PageFrame
        title={translate('OVEN_MENU.MULTILEVEL')}
        subtitle={translate(Number(preheatStatus) > 0 ? 'MULTILEVEL.WHEN_HOT' : 'MULTILEVEL.ALL_TOGETHER')}
      >
        {highest - lowest > CLOSE_DEGREES && (
          <InfoBox.Standalone
            type="warning"
            description={translate('MULTILEVEL.FAR_APART', {
              lowest: temperatureText(lowest),
              highest: temperatureText(highest),
            })}
          />
        )}
        <CookingSettings cooking={cooking} settings={['TEMPERATURE', 'PREHEAT']} />
        <DurationList
          dishes={dishes}
          offer={offerFor('DURATION', bounds)}
          onChange={(place, minutes) => setDurations({ ...durations, [place]: minutes })}
        />
      </PageFrame>
      <CookingButtons
        onStart={() => startWith()}
        onSchedule={() => setIsScheduling(true)}
        obstacle={obstacle ?? (problem && translate(problem))}
        caution={
          new Set(dishes.map((dish) => dish.duration)).size > 1 ? callText(translate('MULTILEVEL.ONE_CALL')) : undefined
        }
        isStarting={isStarting}
        program={program}
      />
      <ScheduleDrawer
        isVisible={isScheduling}
        duration={duration}
        delayTime={program?.parameters?.delayTime}
        onConfirm={startWith}
        onClose={() => setIsScheduling(false)}
      />
    </Box>
  );
}
