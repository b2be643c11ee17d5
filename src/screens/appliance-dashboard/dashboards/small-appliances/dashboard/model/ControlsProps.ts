/**
 * Carries an appliance's address and whether it is at work.
 */
export interface ControlsProps {
  macAddress: string;
  isAtWork: boolean;
}
