/** The values of `directionControl`. */
export const RobotDirection = { STOP: '0', AHEAD: '1', BACK: '2', LEFT: '3', RIGHT: '4' } as const;
/**
 * The union '0' to '4', so other strings don't type-check.
 */
export type RobotDirection = (typeof RobotDirection)[keyof typeof RobotDirection];
