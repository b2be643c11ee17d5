import { Spotlight, type OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';

const steps = [
  { text: 'TUTORIAL.ROBOT_PROGRAMS.WHOLE_HOME', row: { top: 70, height: 96 } },
  { text: 'TUTORIAL.ROBOT_PROGRAMS.ONE_PLACE', row: { top: 166, height: 96 } },
  { text: 'TUTORIAL.ROBOT_PROGRAMS.START', row: { top: 262, height: 96 } },
];

/** Over the list of all of a robot cleaner's programs. */
export const RobotProgramsTutorial = (overlay: OverlayTutorialProps) => <Spotlight {...overlay} steps={steps} />;
