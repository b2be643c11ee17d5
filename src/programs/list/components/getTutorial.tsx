/*
 * Builds the tutorial element for the list of programs; the caller owns the visibility, which
 * completing the tutorial sets to false.
 */
import { ProgramListTutorialsType } from '@/screens/appliance-dashboard/dashboards/laundry/tutorials/ProgramListTutorialsType';
import { WASHTutorials } from '@/screens/appliance-dashboard/dashboards/laundry/tutorials/WASHTutorials';

export const getTutorial = (isVisible: boolean, setIsVisible: (isVisible: boolean) => void) => (
  <WASHTutorials
    type={ProgramListTutorialsType.PROGRAMS}
    isVisible={isVisible}
    completeTutorial={() => setIsVisible(false)}
  />
);
