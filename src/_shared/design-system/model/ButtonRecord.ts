import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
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
  /** Shows that the press is being worked on, and takes no other meanwhile. */
  isLoading?: boolean;
  iconMonochromeName?: IconMonochromeName;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}
