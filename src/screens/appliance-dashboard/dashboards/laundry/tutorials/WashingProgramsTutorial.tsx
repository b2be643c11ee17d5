import { Spotlight, type OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';

/** Search and filters are in one row. */
const tools = { top: 52, height: 56 };

const steps = [
  { text: 'TUTORIAL.ALL_PROGRAMS.SEARCH', row: tools },
  { text: 'TUTORIAL.ALL_PROGRAMS.FILTERS', row: tools },
  { text: 'TUTORIAL.ALL_PROGRAMS.PROGRAM', row: { top: 138, height: 148 } },
];

/** A tutorial on top of the full list of a washing machine's programs. */
export const WashingProgramsTutorial = (overlay: OverlayTutorialProps) => <Spotlight {...overlay} steps={steps} />;
