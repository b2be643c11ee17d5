/*
 * Turns the choice of a mode into a command, with questions in between where they are needed.
 * `choose` sends OFF right away and hands other modes to `ask`, which may open a question about
 * the pump's situation; `startBeside` may then open the one about schedules, and `start` sends the
 * command. An open question keeps its mode in state, so that `answer` can resume the chain behind
 * the step that asked. A refusal drops the choice without sending anything.
 */
import { useState } from 'react';
import { useCommandAnswer } from '@/_shared/blocks/settings-page/useCommandAnswer';
import { useAppDispatch } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useClosePage } from '@/app/core/useClosePage';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { useForecast } from '../../climate/air-conditioner/weather/useForecast';
import { questionBefore, type ModeQuestionName } from '../model/modeChoice';
import { outdoorTemperature } from '../model/weatherPicture';
import { isZoneSchedule } from '../schedules/model/kinds';
import { useHeatPumpSchedules } from '../schedules/useHeatPumpSchedules';
import { setAwParameters, type HeatPumpValues } from '../setAwParameters';
import { getRoomModeFromAtwModes } from '../thermostats/model/getRoomModeFromAtwModes';
import { useRoomMode } from '../thermostats/usePlace';

/**
 * Changes the heat pump's mode, with a confirmation if the choice is unusual. The page closes when the heat pump has
 * accepted it.
 */
export function useRunningMode() {
  const dispatch = useAppDispatch();
  const closePage = useClosePage();
  const { submit, isSaving, outcome } = useCommandAnswer();
  // Only '0' counts as off, so a status that hasn't been read is treated as on.
  const isOn = useSetting('onOffStatus').value !== '0';
  const { value: wished } = useSetting('machMode');
  const { entries: list } = useForecast(useMacAddress());
  // The forecast stands in only for a missing outdoor temperature; `??` keeps a measured 0.
  const pump = {
    machMode: useParameter('machMode'),
    dhwPriorityStatus: useParameter('dhwPriorityStatus'),
    sterilizationMode: useParameter('sterilizationMode'),
    outdoor: numberOf(useParameter('tempOutdoor')) ?? outdoorTemperature({ list }),
  };
  const roomMode = useRoomMode();
  const { schedules: known, page } = useHeatPumpSchedules();
  const schedules = known.filter(isZoneSchedule).filter(({ active }) => active);
  const [open, setOpen] = useState<{ question: ModeQuestionName; mode: string }>();

  const send = (values: HeatPumpValues, commandName?: CommandName) =>
    submit(() => dispatch(setAwParameters(values, commandName)), closePage);
  // Sends the switch-on along with the mode, so that choosing a mode also starts a pump that is
  // off.
  const start = (machMode: string) => send({ machMode, onOffStatus: '1' }, 'startProgram');

  /** A schedule's temperatures don't depend on the mode: those of a winter night would then be the aim of cooling. */
  function startBeside(mode: string) {
    const next = getRoomModeFromAtwModes(undefined, mode);
    // There may be some as long as they haven't been read.
    const mayHaveSchedules = schedules.length > 0 || !!page.status;
    // No question is needed if the rooms' mode stays the same or becomes 'OFF'. With no known
    // schedule but a page status set, it's still asked, with an empty list.
    if (mayHaveSchedules && next !== 'OFF' && next !== roomMode) setOpen({ question: 'SCHEDULES', mode });
    else start(mode);
  }

  // The situation is a parameter so that `answer` can repeat the check with one fact changed. A
  // pump that is off skips this check, but not the one for schedules.
  function ask(mode: string, situation: typeof pump) {
    const question = isOn ? questionBefore(mode, situation) : undefined;
    if (question) setOpen({ question, mode });
    else startBeside(mode);
  }

  return {
    isWaiting: isSaving,
    outcome,
    value: isOn ? wished : 'OFF',
    question: open?.question,
    /** The rooms' enabled schedules. */
    schedules,
    choose(mode: string) {
      // A second choice is ignored while a command is being saved.
      if (isSaving) return;
      if (mode === 'OFF') return send({ onOffStatus: '0' });
      ask(mode, pump);
    },
    answer(isMeant: boolean) {
      // `open` keeps this render's value, so its mode can still be read below. A question opened
      // further down replaces this reset.
      setOpen(undefined);
      if (!open || !isMeant) return;
      // Confirming DHW_PRIORITY repeats the check as if that status were '0', so that another
      // question can still come up before the start.
      if (open.question === 'SCHEDULES') start(open.mode);
      else if (open.question === 'DHW_PRIORITY') ask(open.mode, { ...pump, dhwPriorityStatus: '0' });
      else startBeside(open.mode);
    },
  };
}
