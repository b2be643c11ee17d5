import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { questionBefore, type ModeQuestionName } from '../model/modeChoice';
import { useAwParameters } from '../useAwParameters';

/**
 * Changes the heat pump's mode, with a confirmation if the choice is unusual. The page closes when the heat pump has
 * accepted it.
 */
export function useRunningMode() {
  const isFocused = useIsFocused();
  const { send, state } = useAwParameters(() => isFocused && NavigationService.goBack());
  const isOn = useSetting('onOffStatus').value !== '0';
  const { value: wished } = useSetting('machMode');
  const pump = {
    machMode: useParameter('machMode'),
    dhwPriorityStatus: useParameter('dhwPriorityStatus'),
    sterilizationMode: useParameter('sterilizationMode'),
    outdoor: numberOf(useParameter('tempOutdoor')),
  };
  const [open, setOpen] = useState<{ question: ModeQuestionName; mode: string }>();

  const start = (machMode: string, more?: object | false) =>
    send({ machMode, onOffStatus: '1', ...more }, 'startProgram');

  return {
    state,
    value: isOn ? wished : 'OFF',
    question: open?.question,
    choose(mode: string) {
      if (state === 'waiting') return;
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
