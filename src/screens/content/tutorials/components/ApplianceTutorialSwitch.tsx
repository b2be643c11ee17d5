/*
 * Picks the overlay tutorial by the appliance's type code, and renders nothing for other types.
 * The component is memoized, so a caller that passes a new `onDone` on each render gets no benefit
 * from that.
 */
import { memo } from 'react';
import type { OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';
import { WashingProgramsTutorial } from '@/screens/appliance-dashboard/dashboards/laundry/tutorials/WashingProgramsTutorial';
import { RobotProgramsTutorial } from '@/screens/appliance-dashboard/dashboards/robot/tutorials/RobotProgramsTutorial';
import { WineScanTutorial } from '@/screens/appliance-dashboard/dashboards/wine/tutorials/WineScanTutorial';

interface ApplianceTutorialSwitchProps extends OverlayTutorialProps {
  applianceType?: string;
  isScan?: boolean;
}

/** The first-time overlay that a type of appliance has, if any. */
export const ApplianceTutorialSwitch = memo(function ApplianceTutorialSwitch(props: ApplianceTutorialSwitchProps) {
  // Both are taken out here, so the overlays receive just the props they share.
  const { applianceType, isScan, ...overlay } = props;
  if (applianceType === 'WM') return <WashingProgramsTutorial {...overlay} />;
  if (applianceType === 'RVC') return <RobotProgramsTutorial {...overlay} />;
  // `isScan` matters for 'WC' only; 'WM' and 'RVC' have returned before it is looked at.
  return applianceType === 'WC' && isScan ? <WineScanTutorial {...overlay} /> : null;
});
