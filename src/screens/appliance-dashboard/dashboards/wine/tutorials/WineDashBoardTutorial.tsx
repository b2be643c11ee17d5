/*
 * Leads through the dashboard in three steps, each with a text and the row that it's about.
 */
import { Spotlight, type OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';

/**
 * The rows adjoin: 70 + 200 = 270 and 270 + 112 = 382. A changed height therefore moves the tops
 * after it.
 */
const steps = [
  { text: 'TUTORIAL.WINE_DASHBOARD.ZONES', row: { top: 70, height: 200 } },
  { text: 'TUTORIAL.WINE_DASHBOARD.BOTTLES', row: { top: 270, height: 112 } },
  { text: 'TUTORIAL.WINE_DASHBOARD.ADD', row: { top: 382, height: 96 } },
];

/** Over a wine cellar's dashboard. */
export const WineDashBoardTutorial = (overlay: OverlayTutorialProps) => <Spotlight {...overlay} steps={steps} />;
