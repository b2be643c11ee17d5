import type { Action, Middleware, PayloadAction } from '@reduxjs/toolkit';
import { clearRedux } from '@/app/core/clearRedux';
import { sliceOfAction, type Slice } from '@/app/core/defineSlice';
import { logger } from '@/app/core/logger';
import { answerChange } from '@/app/frame/sendChange';
import type { LateLogic, Logic } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';

/**
 * The delays before the retries. After the last one the waiting actions are dropped, since they are too old to act on.
 */
const RETRY_MS = [300, 1500];

/** Written out: with the slice, the sign-in would also load all that the slice needs. */
const TURN = 'appliances/SET_ACTIVE_APPLIANCE_ID';

/** What is needed of the store. */
interface Host {
  addSlice(slice: Slice): void;
  addLogic(logic: Logic, missed: readonly Action[]): void;
  dispatch(action: Action): unknown;
}

/** The slices and epics of a subsystem that aren't loaded yet. */
interface Absent {
  name: string;
  logic: LateLogic;
  loading?: Promise<void>;
  /** Actions that the reducers have processed since the loading began. They will be replayed to the epics. */
  missed: Action[];
  /** Actions of the subsystem's slices that no reducer could process yet. */
  held: Action[];
}

async function loadPatiently(logic: LateLogic): Promise<Logic> {
  for (const pause of RETRY_MS) {
    try {
      return await logic.load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return logic.load();
}

/**
 * Loads a subsystem's slices and epics on demand. Code that dispatches an action creator has imported its slice, so the
 * slice joins the store at once and the state is updated without delay; only the epics get the action later. An action
 * that comes as a bare type, as from a notice, is held back from the reducers too.
 */
export function lateLogic(host: Host) {
  const absent = new Map<string, Absent>();
  const bySlice = new Map<string, Absent>();
  const byAction = new Map<string, Absent[]>();
  const underWay = new Set<Absent>();
  /** Epics that load later hear first which appliance was open last: with the next one, they put its data aside. */
  let turned: Action | undefined;

  const isAbsent = (late: Absent) => absent.has(late.name);
  const ownerOf = ({ type }: Action) => bySlice.get(sliceOfAction(type)?.name ?? type.split('/', 1)[0] ?? '');

  function stopWaiting(late: Absent) {
    underWay.delete(late);
    late.loading = undefined;
    return { missed: late.missed.splice(0), held: late.held.splice(0) };
  }

  function load(late: Absent): Promise<void> {
    if (turned && !underWay.has(late)) late.missed.push(turned);
    underWay.add(late);
    return (late.loading ??= loadPatiently(late.logic).then(
      (logic) => {
        const { missed, held } = stopWaiting(late);
        absent.delete(late.name);
        host.addLogic(logic, missed);
        for (const action of held) host.dispatch(action);
      },
      (error: unknown) => {
        const { missed, held } = stopWaiting(late);
        // Epics of others may still be at work on the rest of what was missed.
        for (const action of [...missed, ...held])
          if (ownerOf(action) === late || byAction.get(action.type)?.includes(late)) answerChange(action, false);
        logger.error(`[logic] ${late.name} could not be loaded`, error);
        throw error;
      },
    ));
  }

  const wake = (late: Absent) =>
    void load(late).catch(() => host.dispatch(sessionSlice.actions.setDroppedActions(true)));

  /** Returns false for an action that has to be held back from the reducers as well. */
  function admit(action: Action): boolean {
    const slice = sliceOfAction(action.type);
    const owner = ownerOf(action);
    if (owner && isAbsent(owner)) {
      wake(owner);
      if (!slice || owner.held.length > 0) {
        owner.held.push(action);
        return false;
      }
      host.addSlice(slice);
    }
    byAction.get(action.type)?.filter(isAbsent).forEach(wake);
    for (const late of underWay) {
      if (clearRedux.match(action)) Object.assign(late, { missed: [], held: [] });
      else late.missed.push(action);
    }
    if (action.type === TURN && (action as PayloadAction<unknown>).payload) turned = action;
    else if (clearRedux.match(action)) turned = undefined;
    return true;
  }

  const middleware: Middleware = () => (next) => (action) => (admit(action as Action) ? next(action) : action);

  return {
    middleware,
    expect(name: string, logic: LateLogic) {
      const late: Absent = { name, logic, missed: [], held: [] };
      absent.set(name, late);
      for (const slice of logic.slices) bySlice.set(slice, late);
      for (const { type } of logic.on ?? []) byAction.set(type, [...(byAction.get(type) ?? []), late]);
    },
    async load(name: string) {
      const late = absent.get(name);
      if (late) await load(late);
    },
  };
}
