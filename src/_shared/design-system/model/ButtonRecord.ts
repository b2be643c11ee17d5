import type { AnyIcon } from './AnyIcon';
import type { ButtonSize } from './buttonStyles';
import type { ButtonVariant } from './buttonVariants';

/** The props of a labelled button. Components also take it as data for a button that they render. */
export interface ButtonRecord {
  label: string;
  onPress: () => void;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** As wide as its container. */
  isFullWidth?: boolean;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  /** Shows a spinner and ignores further presses. */
  isLoading?: boolean;
  iconMonochromeName?: AnyIcon;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}
