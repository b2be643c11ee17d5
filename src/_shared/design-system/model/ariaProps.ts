import type { AccessibilityProps } from 'react-native';

export type Accessibility = Pick<
  AccessibilityProps,
  | 'accessible'
  | 'accessibilityRole'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityState'
  | 'accessibilityValue'
> & {
  /** The id of a text. Only browsers read it; phones read the hint. */
  'aria-describedby'?: string;
};

/** Browsers only support state and value as ARIA attributes. */
export function ariaProps(accessibility: Accessibility) {
  const { accessibilityRole, accessibilityState: state, accessibilityValue: value } = accessibility;
  // `aria-selected` isn't allowed on a menu item, so `aria-current` is used.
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
