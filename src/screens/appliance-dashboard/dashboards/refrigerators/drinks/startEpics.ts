/*
 * Keeps timers in storage and brings them back when the home is shown. keepTimers writes two
 * records: the person's timers, and the ids of the notices scheduled on this phone. The epic reads
 * both, refills an empty slice, and cancels each notice that belongs to none of the current
 * person's timers.
 */
import { defer, mergeMap } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storage } from '@/platform/storage/storage';
import type { DrinkTimer } from './model/DrinkTimer';
import { drinkTimersSlice } from './state/drinkTimersSlice';

const { actions, selectors } = drinkTimersSlice;

const ownTimers = personalValue<readonly DrinkTimer[]>('drinkTimers');
/** The ids of the phone's scheduled notifications, whoever they are for. */
const NOTICES = '@kuv/drinkNotices';

/**
 * A timer without a notice adds nothing: ids 'a', none and 'b' give ['a', 'b'].
 */
export const noticesOf = (timers: readonly DrinkTimer[]) => timers.flatMap(({ noticeId }) => noticeId ?? []);

/** Keeps the timers for their person, also after a sign-out. */
export const keepTimers = (timers: readonly DrinkTimer[]) =>
  Promise.all([ownTimers.set(timers), storage.setItem(NOTICES, JSON.stringify(noticesOf(timers)))]);

const readKept = async () => ({
  timers: (await ownTimers.get()) ?? [],
  notices: JSON.parse((await storage.getItem(NOTICES)) ?? '[]') as string[],
});

export const startEpics = [
  /** Timers come back to their person. Nobody else is called for them. */
  defineEpic('returnDrinkTimers', sessionSlice.actions.homeShown, 'latest', (_, state, getState) => {
    if (demoSlice.selectors.getIsDemoMode(state)) return [];
    return untilSessionEnds(defer(readKept)).pipe(
      mergeMap(({ timers, notices }) => {
        // Read again after the storage, as timers may have been added since the action.
        const known = selectors.getSmartDrinkAllTimers(getState());
        // Timers already in the slice win over the kept ones, which would otherwise be added a
        // second time.
        const own = known.length > 0 ? known : timers;
        // With notices ['n-a', 'n-b'] and an own timer holding 'n-a', only 'n-b' is cancelled.
        const foreign = notices.filter((id) => !noticesOf(own).includes(id));
        return [
          ...(own === known ? [] : own.map(actions.addTimer)),
          ...(foreign.length > 0 ? [actions.cancelNotices(foreign)] : []),
        ];
      }),
    );
  }),
];
