/*
 * Builds the press action of a switch from its current value. Switching on happens at once, while
 * switching off may first ask a question.
 */
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import type { OffQuestion } from '../model/HeldRow';
import { toldOf } from './toldOf';

interface Switch {
  value: string | undefined;
  choose: (value: '0' | '1') => void;
  offQuestion?: OffQuestion;
}

/** Turns a switch the other way round, with its question before it's switched off. */
export function useFlip({ value, choose, offQuestion }: Switch) {
  const { immersivePopupV2 } = useNotification();
  return () => {
    // An unknown value counts as off, so undefined leads to '1', just as '0' does.
    if (value !== '1') return choose('1');
    if (!offQuestion) return choose('0');
    // Nothing has changed yet at this point: only the primary button chooses '0', and cancelling
    // leaves the switch on.
    immersivePopupV2('', {
      contents: [toldOf(offQuestion)],
      primaryButton: { label: translate(offQuestion.confirm), onPress: () => choose('0') },
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => {} },
    });
  };
}
