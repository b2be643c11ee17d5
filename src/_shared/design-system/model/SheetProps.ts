import type { ReactNode } from 'react';
import type { AnyIcon } from './AnyIcon';
import type { ButtonRecord } from './ButtonRecord';
import type { SelectOption } from './SelectOption';

export interface BottomSheetStandardProps {
  /** A button beside the title. */
  headerAction?: ReactNode;
  title?: string;
  description?: string;
  isVisible?: boolean;
  /** Called when the person closes the sheet; the caller then sets `isVisible` to false. */
  onClose?: () => void;
  primaryButton?: ButtonRecord;
  secondaryButton?: ButtonRecord;
  children?: ReactNode;
}

export interface BottomSheetSelectProps {
  title: string;
  options: readonly SelectOption[];
  selectedId?: string;
  onSelect: (option: SelectOption) => void;
  isVisible?: boolean;
  onClose: () => void;
}

/** A line of the summary that a persistent sheet shows when it's expanded. */
export interface PersistentSheetItem {
  id: string;
  iconMonochromeName?: AnyIcon;
  title: string;
  value?: string;
}

export interface BottomSheetPersistentProps {
  data?: readonly PersistentSheetItem[];
  /** The page's main button, visible in both states. */
  buttonPrimary?: ButtonRecord;
  /** A further action beside it. */
  action?: {
    iconMonochromeName: AnyIcon;
    onPress: () => void;
    accessibilityLabel: string;
    isDisabled?: boolean;
    disabledReason?: string;
  };
  showExpandControl?: boolean;
  /** Doesn't dim the page behind the expanded sheet. */
  hideBackDrop?: boolean;
  /** Called with the height of the collapsed sheet, which the page keeps free at its foot. */
  onHeightChange?: (height: number) => void;
}
