/*
 * Turns a probe's notice into a popup and decides when that popup has lost its point.
 * `ProbeNotice` draws nothing itself: it hands the notice, a finder for the matching row and an
 * "outdated" flag to `useShownNotice`. The flag depends on the store, so a popup can become
 * outdated through a new reading or another notice, without a tap.
 */
import { useAppSelector } from '@/app/core/hooks';
import { noticePopup, type NoticeRow } from '@/notifications/manager/noticePopup';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import type { Notice } from '@/notifications/model/Notice';
import type { NoticeFinder } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { finishCooking, keepMeasuring } from './cooking/finishCooking';
import { probeSelectors } from './state/accessoriesSlice';
import type { CookingCall } from './state/cookingCalls';

/**
 * Shared by the two calls that ask whether to finish. Cancelling is a choice of its own here: it
 * dispatches `keepMeasuring` instead of just closing.
 */
const done: NoticeRow = {
  confirmLabel: 'PROBE.FINISH',
  cancelLabel: 'PROBE.KEEP_MEASURING',
  onConfirm: ({ dispatch, activeNotification: { macAddress = '' } }) => dispatch(finishCooking(macAddress)),
  onCancel: ({ dispatch, activeNotification: { macAddress = '' } }) => dispatch(keepMeasuring(macAddress)),
};

/**
 * The key type demands a row for each `CookingCall`, so a new call cannot be left without a popup.
 */
const rows: Record<`PROBE_${CookingCall}`, NoticeRow> = {
  PROBE_alreadyHot: { picture: 'notice-oven-heat' },
  PROBE_firstTarget: { picture: 'notice-oven-heat' },
  PROBE_tempIncreased: { picture: 'notice-oven-heat' },
  PROBE_finalTarget: { ...done, picture: 'notice-cooked' },
  PROBE_overcooking: { ...done, isAlarm: true },
  PROBE_unheard: { isAlarm: true },
  PROBE_disconnected: { isAlarm: true },
  PROBE_nextDish: { picture: 'notice-oven-heat' },
};

const findProbeNotification: NoticeFinder = (given) => {
  // The type may belong to a notice that has nothing to do with probes. Then no row is found and
  // the finder returns undefined.
  const row = Object.entries(rows).find(([type]) => type === given.activeNotification.type)?.[1];
  return row && noticePopup(given, row);
};

/** What comes before the goal is outdated once that's reached, and the news of that once the food is awaited again. */
const beforeGoal: ReadonlySet<string> = new Set<keyof typeof rows>([
  'PROBE_alreadyHot',
  'PROBE_firstTarget',
  'PROBE_tempIncreased',
]);
const atGoal: ReadonlySet<string> = new Set<keyof typeof rows>([
  'PROBE_finalTarget',
  'PROBE_overcooking',
  'PROBE_nextDish',
]);

export function ProbeNotice({ notice }: { notice: Notice }) {
  const { type, macAddress = '' } = notice;
  const isAwaited = useAppSelector((state) => probeSelectors.getAwaitedIds(state).includes(macAddress));
  // What is still asked about the last dish, such as "Keep measuring", would watch the next one with the wrong goal.
  const isElsewhere = useAppSelector((state) =>
    notificationsSlice
      .select(state)
      .notices.some((next) => next !== notice && next.type === 'PROBE_nextDish' && next.macAddress === macAddress),
  );
  // Limited to `PROBE_unheard`, as the other notices stay valid while the probe is being heard.
  const isBack = useAppSelector((state) => type === 'PROBE_unheard' && probeSelectors.isHeard(state, macAddress));
  // While the food is awaited, the notices in `atGoal` are outdated, otherwise those in
  // `beforeGoal`. So `PROBE_firstTarget` goes once the goal is reached, and `PROBE_finalTarget`
  // once the food is awaited again. `PROBE_disconnected` is in neither set, so only a next dish
  // for the same probe outdates it.
  useShownNotice(notice, findProbeNotification, isBack || isElsewhere || (isAwaited ? atGoal : beforeGoal).has(type));
  return null;
}
