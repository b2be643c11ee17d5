import { Spotlight, type OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';

const steps = [
  { text: 'TUTORIAL.ROBOT_PROGRAMS.WHOLE_HOME', row: { top: 60, height: 82 } },
  { text: 'TUTORIAL.ROBOT_PROGRAMS.ONE_PLACE', row: { top: 150, height: 82 } },
  { text: 'TUTORIAL.ROBOT_PROGRAMS.START', row: { top: 240, height: 82 } },
];

/** A tutorial on top of the list of a robot's programs. */
export const RobotProgramsTutorial = (overlay: OverlayTutorialProps) => <Spotlight {...overlay} steps={steps} />;
