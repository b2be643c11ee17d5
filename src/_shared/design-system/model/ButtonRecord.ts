import type { AnyIcon } from './AnyIcon';
import type { ButtonSize } from './buttonStyles';
import type { ButtonVariant } from './buttonVariants';

/** What a labelled button takes; also how components are told of a button that they show on behalf of their caller. */
export interface ButtonRecord {
  label: string;
  onPress: () => void;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** As wide as its container. */
  isFullWidth?: boolean;
  isDisabled?: boolean;
  /** Told to whoever presses it while it's disabled. */
  disabledReason?: string;
  /** Shows that the press is being worked on, and takes no other meanwhile. */
  isLoading?: boolean;
  iconMonochromeName?: AnyIcon;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}
