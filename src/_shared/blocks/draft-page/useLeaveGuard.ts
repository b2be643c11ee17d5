import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { backButton } from '@/platform/back-button/backButton';
import { pageHold } from '@/platform/page-hold/pageHold';

export interface Leaving {
  /** One step back: by the back arrow, the phone's button, the gesture or the browser. */
  isBack: boolean;
  /** Continues the prevented navigation. */
  leave: () => void;
  /**
   * Keeps the page, and asks whether it may be left. If other pages cover it, there is nothing to ask: they are closed,
   * and what they have opened comes above this one. The home can't, so "back to the home" ends here.
   */
  hold: (ask: (leave: () => void) => void) => void;
}

/**
 * Prevents any navigation that would close the current screen. A reset of the whole app, as at sign-out, is never
 * prevented.
 */
function useHeldLeaving(isOn: boolean, onHeld: (leaving: Leaving) => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  usePreventRemove(isOn, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (action.type === 'RESET') return leave();
    const isCovered = !navigation.isFocused();

    function openAbove() {
      const { key: stack, index, routes } = navigation.getState()!;
      const placeOf = (wanted: string) => routes.findIndex((route) => route.key === wanted);
      // A page that closes once its change is saved, maybe this one, leaves those above it.
      const top = action.target === stack && action.source ? placeOf(action.source) : index;
      const above = top - placeOf(key);
      // Those pages have already been asked, as the action says.
      if (above > 0) navigation.dispatch({ ...action, ...StackActions.pop(above) });
      const isOpening = action.type === 'NAVIGATE' && Reflect.get(action.payload ?? {}, 'name') !== routes[0]?.name;
      if (isOpening) navigation.dispatch({ ...action, payload: { ...action.payload, pop: false } });
    }
    onHeld({
      isBack: !isCovered && (action.type === 'GO_BACK' || action.type === 'POP'),
      leave,
      hold: (ask) => (isCovered ? openAbove() : ask(leave)),
    });
  });
}

/** Tells a browser how many steps within the page come before the page itself when one goes back. */
export function useBackSteps(count: number) {
  useEffect(() => backButton.addSteps(count), [count]);
}

/**
 * Asks `back` for a step within the page when the person goes back. Any other way leads out of the page. Where there are
 * several steps to go back, say how many.
 */
export function useStepBack(steps: boolean | number, back: () => void) {
  useBackSteps(Number(steps));
  useHeldLeaving(!!steps, ({ isBack, leave }) => (isBack ? back() : leave()));
}

/** For a page with something to lose: `onHeld` decides whether it's left. Before a reload, a browser asks by itself. */
export function useLeaveGuard(isChanged: boolean, onHeld: (leaving: Leaving) => void) {
  useEffect(() => (isChanged ? pageHold.begin() : undefined), [isChanged]);
  useHeldLeaving(isChanged, onHeld);
}
