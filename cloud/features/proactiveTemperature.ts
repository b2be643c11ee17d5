/*
 * Acts on refrigerators for two occasions, hot weather and the usual time of use, according to
 * settings that each user has stored. One setting leads to a notice that asks the user, another to
 * a command that is sent at once. The usual time is watched by a timer that rearms itself, while
 * control requests can trigger either occasion for all users immediately. A separate scheduled
 * boost remembers the former temperature and returns to it later.
 */
import type { Notice } from '@/notifications/model/Notice';
import { sampleNotice } from '@/services/clients/sampleNotices';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import { profileHabitEndpoints } from '@/services/model/profileHabitEndpoints';
import type { Person } from '../accounts/Person';
import { kept, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { tellPerson } from '../notices/sendNotice';
import { localMinute, zoneOf } from '../schedules/homeClock';
import { minuteOf, MINUTES_OF_DAY, minutesOfTime } from '../schedules/Plan';

/**
 * Both the time and the offset may be absent from a stored habit, so the time helpers receive them
 * as optional values.
 */
interface Habit {
  status: string;
  scheduledLocalTimeForCron?: string;
  timezoneOffset?: number;
}

/**
 * Stands in until the person has saved a habit. With `OFF`, the usual time passes without a notice
 * or a command.
 */
const FIRST_HABIT: Habit = { status: 'OFF', scheduledLocalTimeForCron: '17:30' };
/**
 * Spread first into a command, so that the modes are switched off unless a later key turns one on.
 */
const NO_MODE = { holidayMode: '0', intelligenceMode: '0', quickModeZ1: '0' };
/**
 * A quarter of a minute, so several looks fall into each clock minute and `lastMinute` has to
 * filter out the repeats.
 */
const LOOK_MINUTES = 0.25;
const BOOST_MINUTES = 240;

const weatherOf = ({ records }: Person, { macAddress }: HomeAppliance) =>
  (
    records.read(`api/utils/proactive-temperature/${macAddress}`) as
      | { weather?: { enabled: boolean; manual: boolean } }
      | undefined
  )?.weather;

const habitOf = ({ records }: Person, { macAddress }: HomeAppliance) =>
  (records.read(`api/notifications/proactive-temperature/${macAddress}/habits`) as Habit | undefined) ?? FIRST_HABIT;

const heatNotice = (applianceId: string): Notice => ({
  type: 'PROACTIVE_TEMPERATURE',
  title: 'NOTICES.COOL.HEAT_TITLE',
  message: 'NOTICES.COOL.HEAT',
  confirmLabel: 'REF.PROACTIVE.COOL_NOW',
  confirmAction: {
    type: 'REDUX_ACTION',
    actionName: 'notifications/HANDLE_PROACTIVE_TEMPERATURE_WEATHER_ACTION',
    actionData: { applianceId },
  },
});

/** Cools refrigerators in advance, or asks their users first. */
export const feature: Feature = (cloud) => {
  const { homes, clock, commands } = cloud;
  // Starts at the present minute, so the minute in which the feature is created counts as already
  // handled.
  let lastMinute = minuteOf(Date.now());

  // Gives one entry for each pair of person and refrigerator: two people sharing two refrigerators
  // yield four. It is computed anew on each call, so changes to homes need no bookkeeping here.
  const users = () =>
    [...homes.all()]
      .filter(({ record }) => record.applianceTypeName === 'REF')
      .flatMap((appliance) => [...homes.peopleOf(appliance)].map((person) => ({ person, appliance })));
  type User = ReturnType<typeof users>[number];

  /** A refrigerator that is offline, or refuses the command, is skipped. */
  const set = (appliance: HomeAppliance, parameters: Record<string, string>) =>
    commands.send(appliance, { commandName: 'setParameters', parameters }).catch(() => undefined);

  const ask = ({ person, appliance: { macAddress } }: User, notice: Notice) =>
    tellPerson(cloud, person, { ...notice, macAddress });

  // With no stored weather setting, neither branch applies. `enabled` with `manual` asks first;
  // `enabled` alone sends the command, in which the later `quickModeZ1: '1'` overrides the '0'
  // from `NO_MODE`.
  async function heat(user: User) {
    const { enabled, manual } = weatherOf(user.person, user.appliance) ?? {};
    if (enabled && manual) ask(user, heatNotice(user.appliance.macAddress));
    else if (enabled) await set(user.appliance, { ...NO_MODE, quickModeZ1: '1' });
  }

  // `ON` only asks and `AUTO` acts; any other status, such as the initial `OFF`, does nothing.
  async function usualTime(user: User) {
    const { status } = habitOf(user.person, user.appliance);
    if (status === 'ON') ask(user, sampleNotice('habit', user.appliance.macAddress));
    else if (status === 'AUTO') await set(user.appliance, { ...NO_MODE, quickModeZ2: '0', tempSelZ1: '2' });
  }

  // The remainder drops the day and leaves the minute within the local day, so the habit recurs
  // daily. A time of 17:30 is due when that remainder is 17 × 60 + 30 = 1050.
  function isDue({ person, appliance }: User, minute: number) {
    const habit = habitOf(person, appliance);
    const local = localMinute({ ...habit, timeZone: zoneOf(person, habit) }, minute);
    return local % MINUTES_OF_DAY === minutesOfTime(habit.scheduledLocalTimeForCron);
  }

  function watchClock() {
    const minute = minuteOf(Date.now());
    // Runs at most once for each new minute, or else a user would be asked again at every look
    // within it. The work isn't awaited, so a slow command doesn't hold up the other users or the
    // next look.
    if (minute !== lastMinute) for (const user of users()) if (isDue(user, minute)) void usualTime(user);
    lastMinute = minute;
    // Each run schedules the next one, so leaving the function before this line would stop the
    // watch for good.
    clock.after(LOOK_MINUTES, watchClock);
  }
  clock.after(LOOK_MINUTES, watchClock);

  /** Restores the former temperature after some hours, unless somebody has changed it meanwhile. */
  function boost(appliance: HomeAppliance, setup: unknown) {
    // A function rather than a value, because the setting is read twice: now, and again when the
    // boost is over.
    const chosen = () => appliance.shadow.tempSelZ1?.parNewVal;
    const former = chosen();
    const { sendCommandPayload } = (setup ?? {}) as { sendCommandPayload?: { parameters?: Record<string, string> } };
    // The temperature that the scheduled command asks for. It is only compared here; this function
    // sends nothing but the later return.
    const cold = sendCommandPayload?.parameters?.tempSelZ1;
    // No timer is set if the former value is unknown or equals the cold one. With a former '4' and
    // a cold '2', '4' is sent after 240 minutes if the setting is still '2'; if it has become '3'
    // meanwhile, it stays.
    if (former && former !== cold)
      clock.after(BOOST_MINUTES, () => void (chosen() === cold && set(appliance, { tempSelZ1: former })));
  }

  // Turns an action for one user into a control handler that answers when it has finished for all
  // of them. As `set` turns a failed command into `undefined`, one unreachable refrigerator
  // doesn't fail the whole request.
  const forAll = (act: (user: User) => Promise<void>) => async () => {
    await Promise.all(users().map(act));
    return {};
  };

  return {
    clients: [
      serve('config', profileHabitEndpoints, {
        retrieveProfileHabit: saved('payload', null),
        saveProfileHabit: kept(),
        tryProfileHabit: ({ body }) => ({ payload: body }),
      }),
      serve('notifications', notificationsEndpoints, {
        retrieveProactiveTemperatureHabitsMode: saved('command', FIRST_HABIT),
        setProactiveTemperatureHabitsMode: kept(),
      }),
      serve('schedule', cronEndpoints, {
        scheduledSuperBoostProgramRef({ person, path, body }) {
          const appliance = homes.find(path.macAddress, person);
          if (appliance) boost(appliance, body.setup);
          return { payload: {} };
        },
      }),
    ],
    controls: { 'POST proactive/heat': forAll(heat), 'POST proactive/usual-time': forAll(usualTime) },
  };
};
