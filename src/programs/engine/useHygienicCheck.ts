import { useEffectEvent, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { cycleOf } from './model/draft/ProgramDraft';
import { HYGIENIC_KEYS } from './model/rules/changeRules';
import { defeatsHygiene, givingUpHygiene, keepingHygiene } from './model/tresk/hygienicOption';
import { without } from './model/values';
import { getMachine, getProgramDraft } from './state/programDraft';
import { useUpdateCommandParameter } from './useUpdateCommandParameter';

/** Long enough for the drawer in which the choice was made to close first. */
const ASK_AFTER_MS = 1000;
const ID = NotificationIds.WASH_ID.WASH_PROGRAM_DETAIL_SHOW_DEACTIVATED_HYGIENIC_OPTION;

const text = (part: string) =>
  translate(`WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.DEACTIVATED_HYGIENIC_OPTION_POPUP_${part}`);

function getIsDefeated(state: AppState) {
  const [machine, draft] = [getMachine(state), getProgramDraft(state)];
  // Of a running cycle nothing can be changed, so there is nothing to ask.
  if (!machine || !draft || draft.isRunning) return false;
  const { programName, parameters, parametersUIScreen: records } = draft.command;
  const isChanged = (key: string) => records[key]?.isChosen || records[key]?.value !== records[key]?.originalValue;
  // What the program itself proposes beside the option is no choice to ask about.
  const proposed = isChanged('sterilizationStatus') ? [] : HYGIENIC_KEYS.filter((key) => !isChanged(key));
  return defeatsHygiene(cycleOf(machine, programName).program, without(parameters, ...proposed));
}

/** For the screen that shows a program: when a choice conflicts with hygienic drying, it asks which of them to keep. */
export function useHygienicCheck() {
  const store = useStore<AppState>();
  const notifications = usePageNotification();
  const { update } = useUpdateCommandParameter();
  const isDefeated = useAppSelector(getIsDefeated);
  const isInSight = useInSight();

  const ask = useEffectEvent(() => {
    if (notifications.isAlreadyPushed(ID)) return;
    const giveUp = () => update(givingUpHygiene(getProgramDraft(store.getState())?.command.parameters));
    notifications.immersivePopup(ID, {
      title: text('TITLE'),
      description: text('DESCRIPTION'),
      primaryButtonText: text('CONFIRM_BUTTON'),
      secondaryButtonText: text('CANCEL_BUTTON'),
      isCloseButtonVisible: true,
      onPressPrimaryButton: () => update(keepingHygiene),
      onPressSecondaryButton: giveUp,
      completeImmersivePopup: giveUp,
      ignoreCompleteOnPrimaryPress: true,
    });
  });

  // A layout effect, as in `usePageNotification`: it asks again when the page comes back.
  useLayoutEffect(() => {
    if (!isDefeated || !isInSight) return;
    const timer = setTimeout(() => ask(), ASK_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDefeated, isInSight]);
}
