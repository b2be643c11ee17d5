import { Spotlight, type OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';

const steps = [
  { text: 'TUTORIAL.ALL_PROGRAMS.SEARCH', row: { top: 70, height: 64 } },
  { text: 'TUTORIAL.ALL_PROGRAMS.FILTERS', row: { top: 134, height: 56 } },
  { text: 'TUTORIAL.ALL_PROGRAMS.PROGRAM', row: { top: 190, height: 112 } },
];

/** A tutorial on top of the full list of a washing machine's programs. */
export const WashingProgramsTutorial = (overlay: OverlayTutorialProps) => <Spotlight {...overlay} steps={steps} />;
