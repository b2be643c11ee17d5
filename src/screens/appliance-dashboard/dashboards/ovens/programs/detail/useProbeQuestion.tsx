/*
 * Puts a question between a button and its action, by remembering which road was pressed until the
 * user answers.
 */
import { useState } from 'react';
import { PluggedProbeModal } from '../../probe/oven/PluggedProbeModal';
import type { CookingDraft } from './useCookingDraft';
import type { useProbeRow } from './useProbeRow';

interface Roads {
  start: () => void;
  schedule: () => void;
}

interface Options {
  cooking: CookingDraft;
  probe: ReturnType<typeof useProbeRow>;
  roads: Roads;
  isBlocked: boolean;
}

/** Asks whether the probe is in the food before a program is started or scheduled with it. */
export function useProbeQuestion({ cooking, probe, roads, isBlocked }: Options) {
  // Undefined means that no question is open.
  const [askedBefore, setAskedBefore] = useState<keyof Roads>();
  // Closes the question first, then runs the answer's action if there is one.
  const answering = (then?: () => void) => () => {
    setAskedBefore(undefined);
    then?.();
  };
  // Confirming takes the remembered road, unless the probe is drained or the start is blocked.
  // Cancelling switches the probe off with target 0 but starts nothing, so the user has to press
  // the button again.
  return {
    take: (road: keyof Roads) => () => (probe.asksBeforeStart ? setAskedBefore(road) : roads[road]()),
    question: askedBefore && (
      <PluggedProbeModal
        outOfBattery={probe.isDrained}
        confirmAction={answering(probe.isDrained || isBlocked ? undefined : roads[askedBefore])}
        cancelAction={answering(() => cooking.chooseProbe({ target: 0 }))}
        closeModal={answering()}
      />
    ),
  };
}
