import { useNavigation, usePreventRemove } from '@react-navigation/native';

export interface Leaving {
  /** One step back: by the arrow, the phone's button, the gesture or the browser. */
  isBack: boolean;
  /** Lets it happen after all. */
  leave: () => void;
}

/** Holds back whatever would close the screen in front. A reset of the whole app, as at sign-out, always passes. */
export function useLeaveGuard(isOn: boolean, onHeld: (leaving: Leaving) => void) {
  const navigation = useNavigation();
  usePreventRemove(isOn, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (action.type === 'RESET' || !navigation.isFocused()) leave();
    else onHeld({ isBack: action.type === 'GO_BACK' || action.type === 'POP', leave });
  });
}
