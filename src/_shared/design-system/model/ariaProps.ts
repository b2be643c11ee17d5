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

/** What tells in a browser that something is selected, where `aria-selected` isn't allowed. */
const SELECTED: Partial<Record<string, string>> = { menuitem: 'aria-current', button: 'aria-pressed' };

/** Browsers only support state and value as ARIA attributes. */
export function ariaProps(accessibility: Accessibility) {
  const { accessibilityRole = '', accessibilityState: state, accessibilityValue: value } = accessibility;
  return {
    ...accessibility,
    'aria-busy': state?.busy,
    'aria-checked': state?.checked,
    'aria-disabled': state?.disabled,
    'aria-expanded': state?.expanded,
    [SELECTED[accessibilityRole] ?? 'aria-selected']: state?.selected,
    'aria-valuemax': value?.max,
    'aria-valuemin': value?.min,
    'aria-valuenow': value?.now,
    'aria-valuetext': value?.text,
  };
}
