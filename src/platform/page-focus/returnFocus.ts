export const isShown = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden=true]');

export const isFocusLost = () => document.activeElement === document.body;

/**
 * A browser takes the focus from a button that is disabled, as many are while they work. The button gets it back once it
 * is enabled and nothing else has the focus: by then a window may have opened and closed. On another page it's forgotten.
 */
export function returnFocus(keyOfPage: () => string) {
  const left = new Map<HTMLButtonElement, string>();
  const isReady = (button: HTMLButtonElement) => {
    const window = document.querySelector('[role=dialog]') ?? document;
    return !button.disabled && window.contains(button) && isShown(button) && left.get(button) === keyOfPage();
  };
  const giveBack = () => {
    if (isFocusLost()) [...left.keys()].findLast(isReady)?.focus({ preventScroll: true });
  };
  const observer = new MutationObserver(giveBack);

  document.addEventListener('focusout', ({ target }) => {
    if (!(target instanceof HTMLButtonElement && target.disabled)) return void setTimeout(giveBack);
    left.set(target, keyOfPage());
    observer.observe(target, { attributeFilter: ['disabled'] });
  });
  document.addEventListener('focusin', ({ target }) => {
    if ((target as HTMLElement).closest('[role=dialog]')) return;
    left.clear();
    observer.disconnect();
  });
}
