import type { Status } from './HomeAppliance';
import { isOn } from './usualBehaviours';

type Step = Record<'tempSel' | 'prTime' | 'tempSelEmployedProbe1', string>;

function stepsOf({ steps }: Status): Step[] {
  try {
    return steps ? [...JSON.parse(steps)] : [];
  } catch {
    return [];
  }
}

/** An own recipe goes on to its next step when the time of one is up, or its core is done. Nothing while it stays. */
export function stepReaction(status: Status): Status | undefined {
  const steps = stepsOf(status);
  const minutesFrom = (place: number) => steps.slice(place).reduce((sum, { prTime }) => sum + Number(prTime), 0);
  // It counts from 1, and so is the place of the next one.
  const next = Number(status.prStep) || 0;
  const step = steps[next];
  const { tempEmployedProbe1: core, tempSelEmployedProbe1: target, remainingTimeMM: left } = status;
  const isDone = Number(left) <= minutesFrom(next) || (isOn(target) && Number(core) >= Number(target));
  if (!step || !isDone) return undefined;
  const { tempSel, tempSelEmployedProbe1 } = step;
  return { prStep: String(next + 1), tempSel, tempSelEmployedProbe1, remainingTimeMM: String(minutesFrom(next)) };
}
