/*
 * Decides whether to ask about the pause, and keeps the answer. The question depends on the
 * program's parameters, the appliance's option and the time of the run. An answer outlasts a move
 * to a time without the question, and counts again when the question returns.
 */
import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { isWD, isWM } from '@/appliances/model/ApplianceType';
import { getGoodnightOptionOf } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/goodnightThunks';
import {
  isGoodnightActivated,
  restsAtNight,
} from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import type { ProgramToDelay } from './model/ProgramToDelay';
import type { Run } from './model/timing';

/**
 * Whether the program pauses before its spin. Undefined if the question doesn't apply, as during the day. The default
 * comes from the person's settings.
 */
export function useGoodnightChoice(toDelay: ProgramToDelay, run: Run) {
  const { machine, type, program, restsOnlyAtOnce, selected } = toDelay;
  const option = useAppSelector((state) => getGoodnightOptionOf(state, machine.appliance.macAddress));
  // Undefined until there's an answer, so that a chosen false isn't overruled by the default.
  const [chosen, setIsGoodnight] = useState<boolean>();
  const rests = restsAtNight(selected.command.parameters);
  const appliesAt = (moment: number) =>
    !restsOnlyAtOnce && isGoodnightActivated(isWM(type) || isWD(type), program, option, new Date(moment));
  // Either end of the run is enough. Without an end, the start is tested again.
  const isAsked = rests || appliesAt(run.start) || appliesAt(run.end ?? run.start);
  return { isGoodnight: isAsked ? (chosen ?? (rests || !!option?.enabled)) : undefined, setIsGoodnight };
}
