import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { DASHBOARD_FRAME } from '@/app/frame/navigation/model/routes';
import { afterQuestion } from '@/app/frame/navigation/waysOut';
import { backButton } from '@/platform/back-button/backButton';
import { pageHold } from '@/platform/page-hold/pageHold';

interface Ways {
  /** Goes back one step within the page: by the back arrow, the phone's button, the gesture or the browser. */
  back?: () => void;
  /** Whether nothing can be lost any more, for what the page knows before it's drawn again. */
  isOver?: () => boolean;
  /** Whether it stays open below a dashboard that opens, instead of asking. */
  staysBelow?: boolean;
}

/**
 * Prevents any navigation that would close the current screen, and asks whether it may be left. If other pages cover it,
 * there is nothing to ask: they are closed, and what they have opened comes above this one. The home can't, so "back to
 * the home" ends here. Never prevented are a reset of the whole app, as at sign-out, and what the person has just been
 * asked about.
 */
function useHeldLeaving(ask: false | ((leave: () => void) => void), { back, isOver, staysBelow }: Ways) {
  const navigation = useNavigation();
  const { key } = useRoute();
  usePreventRemove(!!ask || !!back, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    const isCovered = !navigation.isFocused();
    const isBack = !isCovered && (action.type === 'GO_BACK' || action.type === 'POP');
    const opened: unknown = action.type === 'NAVIGATE' ? Reflect.get(action.payload ?? {}, 'name') : undefined;

    function openAbove() {
      const { key: stack, index, routes } = navigation.getState()!;
      const placeOf = (wanted: string) => routes.findIndex((route) => route.key === wanted);
      // A page that closes once its change is saved, maybe this one, leaves those above it.
      const top = action.target === stack && action.source ? placeOf(action.source) : index;
      const above = top - placeOf(key);
      // Those pages have already been asked, as the action says.
      if (above > 0) navigation.dispatch({ ...action, ...StackActions.pop(above) });
      if (opened && opened !== routes[0]?.name)
        navigation.dispatch({ ...action, payload: { ...action.payload, pop: false } });
    }

    const isAgreed = !isCovered && afterQuestion.isTaken();
    if (action.type === 'RESET' || isAgreed || isOver?.()) leave();
    else if (isBack && back) back();
    else if (!ask) leave();
    else if (isCovered || (staysBelow && opened === DASHBOARD_FRAME)) openAbove();
    else ask(leave);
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
  useHeldLeaving(false, { back: steps ? back : undefined });
}

/**
 * For a page with something to lose, whichever way it's left: by a step back, a notice or a link. `ask` asks whether it
 * may be, or saves first. Before a reload, a browser asks by itself.
 */
export function useLeaveGuard(isChanged: boolean, ask: (leave: () => void) => void, ways: Ways = {}) {
  useEffect(() => (isChanged ? pageHold.begin() : undefined), [isChanged]);
  useHeldLeaving(isChanged && ask, ways);
}
