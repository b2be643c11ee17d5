/*
 * Turns presses and choices on a detail screen into changes of the open program, and tells why a
 * row can't be used. The change is made first and its explanation follows, because the popups read
 * the draft from the store and have to find the new value there.
 */
import { translate } from '@/app/core/translate';
import { getRightToastMessage } from '../../engine/model/options/getRightToastMessage';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { conflictText } from '../model/conflictText';
import { isChangeable, type OptionChoice } from '../model/optionChoices';
import { switchPress } from '../model/switchRows';
import { useNamedDose } from './useNamedDose';
import { useOptionModalManager } from './useOptionModalManager';
import { useUpdateProgramFunction } from './useUpdateProgramFunction';

interface Lock {
  readOnly?: boolean;
  toastMessageStar?: string;
}

/** How a detail screen's controls change the program, and the reasons why a control is disabled. */
export function useOptions(open: OpenProgram, { readOnly, toastMessageStar }: Lock = {}) {
  const { showOptionModal, showTempModal } = useOptionModalManager();
  const { updateProgramFunction } = useUpdateProgramFunction();
  const named = useNamedDose();
  const lockedReason = getRightToastMessage(readOnly ? toastMessageStar : undefined, false, readOnly);

  return {
    open,
    lockedReason,
    showOptionModal,
    showTempModal,
    named,

    // The first reason that applies wins: a lock on the whole screen, then a conflict with an
    // option that is on, then a row with nothing to choose. Undefined means that the row can be
    // used.
    disabledReason(row: ParameterView) {
      if (lockedReason) return lockedReason;
      if (open.blocked.includes(row.key)) return conflictText(open.machine, open.draft, row.key);
      if (isChangeable(open.draft, row, open.canSwitchDryingOff)) return undefined;
      return translate('WASHING_CMD&CTRL.TOAST_NOT_SELECTABLE_BUTTON.SETTING_OPTIMIZED');
    },

    toggle(row: ParameterView) {
      const { values, isExplained } = switchPress(open.draft, row);
      open.change(values);
      if (isExplained) showOptionModal(row.key);
    },

    choose({ key, value, info }: OptionChoice) {
      // Another function is another program, so it replaces the selected command instead of
      // changing this draft.
      if (key === 'prCode') return updateProgramFunction(value);
      open.change({ [key]: value }, info);
      // The question about the temperature would come too late here, as the change is already
      // made.
      if (key !== 'temp') showOptionModal(key);
    },
  };
}

export type Options = ReturnType<typeof useOptions>;
