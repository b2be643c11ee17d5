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
  /** Of the last step's button. */
  finishLabel: string;
  /** Called at the end, and when the dialog is closed before. */
  onClose: () => void;
  /** Called at the end in its place, for who tells the two apart. */
  onFinish?: () => void;
  isVisible?: boolean;
}
