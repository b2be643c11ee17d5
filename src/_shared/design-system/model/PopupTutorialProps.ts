import type { IllustrationName } from '@/media/icons/model/illustrations';

export interface TutorialStep {
  title: string;
  description: string;
  illustrationName?: IllustrationName;
}

export interface PopupTutorialProps {
  /** Shown one after the other. */
  steps: readonly TutorialStep[];
  nextLabel: string;
  /** The label of the last step's button. */
  finishLabel: string;
  /** Called after the last step, and when the dialog is closed before. */
  onClose: () => void;
  isVisible?: boolean;
}
