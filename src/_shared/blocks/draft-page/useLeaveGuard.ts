import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { pageHold } from '@/platform/page-hold/pageHold';

export interface Leaving {
  /** One step back: by the back arrow, the phone's button, the gesture or the browser. */
  isBack: boolean;
  /** Continues the prevented navigation. */
  leave: () => void;
}

/**
 * Prevents any navigation that would close the current screen. A reset of the whole app, as at sign-out, is never
 * prevented. Before its page is reloaded or closed, a browser asks by itself, unless "back" is only a step within the
 * screen and nothing would be lost.
 */
export function useLeaveGuard(isOn: boolean, onHeld: (leaving: Leaving) => void, isOnlyStep = false) {
  const navigation = useNavigation();
  const isHeld = isOn && !isOnlyStep;
  useEffect(() => (isHeld ? pageHold.begin() : undefined), [isHeld]);
  usePreventRemove(isOn, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (action.type === 'RESET' || !navigation.isFocused()) leave();
    else onHeld({ isBack: action.type === 'GO_BACK' || action.type === 'POP', leave });
  });
}
