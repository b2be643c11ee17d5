import type { AccessibilityProps } from 'react-native';

export type Accessibility = Pick<
  AccessibilityProps,
  | 'accessible'
  | 'accessibilityRole'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityState'
  | 'accessibilityValue'
>;

/** Browsers know state and value by the aria properties only. */
export function ariaProps(accessibility: Accessibility) {
  const { accessibilityRole, accessibilityState: state, accessibilityValue: value } = accessibility;
  // A menu item can't be selected in a browser; it's the current one.
  const chosen = accessibilityRole === 'menuitem' ? 'aria-current' : 'aria-selected';
  return {
    ...accessibility,
    'aria-busy': state?.busy,
    'aria-checked': state?.checked,
    'aria-disabled': state?.disabled,
    'aria-expanded': state?.expanded,
    [chosen]: state?.selected,
    'aria-valuemax': value?.max,
    'aria-valuemin': value?.min,
    'aria-valuenow': value?.now,
    'aria-valuetext': value?.text,
  };
}
