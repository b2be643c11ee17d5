import type { ReactNode } from 'react';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { ButtonRecord } from './ButtonRecord';

export interface PopupCheckbox {
  label: string;
  /** Called with the new state. */
  onPress: (isSelected: boolean) => void;
  isSelected?: boolean;
  /** The dialog can only be confirmed when it's ticked. */
  required?: boolean;
  errorMessage?: string;
}

export interface PopupSection {
  title?: string;
  /** One text, or several paragraphs. */
  description?: ReactNode | ReactNode[];
  link?: ReactNode;
  checkbox?: PopupCheckbox;
}

export interface PopupStandardProps {
  contents: readonly PopupSection[];
  illustrationName?: IllustrationName;
  /** The address of a picture. */
  mediaUrl?: string;
  primaryButton?: ButtonRecord;
  secondaryButton?: ButtonRecord;
  ghostButton?: ButtonRecord;
  /** Adds a close button, which calls it. */
  onCloseHandler?: () => void;
  isVisible?: boolean;
}
