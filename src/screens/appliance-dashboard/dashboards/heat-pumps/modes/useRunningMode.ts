import { useState } from 'react';
import { useCommandAnswer } from '@/_shared/blocks/settings-page/useCommandAnswer';
import { useAppDispatch } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useClosePage } from '@/app/core/useClosePage';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { questionBefore, type ModeQuestionName } from '../model/modeChoice';
import { setAwParameters, type HeatPumpValues } from '../setAwParameters';

/**
 * Changes the heat pump's mode, with a confirmation if the choice is unusual. The page closes when the heat pump has
 * accepted it.
 */
export function useRunningMode() {
  const dispatch = useAppDispatch();
  const closePage = useClosePage();
  const { submit, isSaving, hasFailed } = useCommandAnswer();
  const isOn = useSetting('onOffStatus').value !== '0';
  const { value: wished } = useSetting('machMode');
  const pump = {
    machMode: useParameter('machMode'),
    dhwPriorityStatus: useParameter('dhwPriorityStatus'),
    sterilizationMode: useParameter('sterilizationMode'),
    outdoor: numberOf(useParameter('tempOutdoor')),
  };
  const [open, setOpen] = useState<{ question: ModeQuestionName; mode: string }>();

  const send = (values: HeatPumpValues, commandName?: CommandName) =>
    submit(() => dispatch(setAwParameters(values, commandName)), closePage);
  const start = (machMode: string, more?: object | false) =>
    send({ machMode, onOffStatus: '1', ...more }, 'startProgram');

  return {
    isWaiting: isSaving,
    hasFailed,
    value: isOn ? wished : 'OFF',
    question: open?.question,
    choose(mode: string) {
      if (isSaving) return;
      if (mode === 'OFF') return send({ onOffStatus: '0' });
      const question = isOn ? questionBefore(mode, pump) : undefined;
      if (question) setOpen({ question, mode });
      else start(mode);
    },
    answer(isMeant: boolean) {
      setOpen(undefined);
      if (!open || !isMeant) return;
      start(open.mode, open.question === 'DHW_PRIORITY' && { dhwPriorityStatus: '0', sterilizationMode: '0' });
    },
  };
}
