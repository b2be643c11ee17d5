import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { getDoseOptions } from '@/appliances/state/autodoseOptions';
import { valuesOf } from '../../engine/model/definitions';
import { getRightToastMessage } from '../../engine/model/options/getRightToastMessage';
import { withValue, type ParameterView } from '../../engine/model/options/ParameterView';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { conflictText } from '../model/conflictText';
import { isDoseKey } from '../model/itemLabels';
import { isChangeable, type OptionChoice } from '../model/optionChoices';
import { switchPress } from '../model/switchRows';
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
  const doseOptions = useAppSelector(getDoseOptions);
  const lockedReason = getRightToastMessage(
    readOnly ? toastMessageStar : undefined,
    false,
    readOnly,
    undefined,
    false,
    open.draft.isRunning,
  );

  return {
    open,
    lockedReason,
    showOptionModal,
    showTempModal,

    /** The row with the names that the appliance's series uses for the levels of a dose. */
    named(row: ParameterView): ParameterView {
      const { key, value, dictionaryParameter } = row;
      const isTank = isAutodoseMultiTankParam(key);
      if (!isTank && !isDoseKey(key)) return row;
      const offered = valuesOf(dictionaryParameter);
      const levels = doseOptions(key, offered, value, isTank).filter((level) => offered.includes(level.value));
      return levels.length > 1 ? withValue({ ...row, options: levels }, value ?? '') : row;
    },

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
      if (key === 'prCode') return updateProgramFunction(value);
      open.change({ [key]: value }, info);
      if (key !== 'temp') showOptionModal(key);
    },
  };
}

export type Options = ReturnType<typeof useOptions>;
