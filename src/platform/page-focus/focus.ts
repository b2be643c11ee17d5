/**
 * Tells whether an element is drawn outside `aria-hidden` parts, and whether the focus has fallen
 * back to the body.
 */
export const isShown = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden=true]');

export const isFocusLost = () => document.activeElement === document.body;
