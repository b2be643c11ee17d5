/*
 * Builds the steps of the introduction from a list of names. Each name selects a drawing and the
 * keys of the title and description, so a new step needs an entry in the drawings and two texts.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { WineBottleImage } from '../components/WineBottleImage';
import { checkCellarWinesHasActivities, getIsWCWithConnectivity } from '../state/wineSelectors';

const SIZE = 240;

const drawings: Readonly<Record<string, ReactNode>> = {
  ZONES: <ApplianceDrawing type="WC" state="working" size={SIZE} />,
  ADD: <WineBottleImage type="WHITE" height={SIZE} />,
  LIST: <WineBottleImage type="RED" height={SIZE} />,
  HISTORY: <WineBottleImage type="ROSÉ" height={SIZE} />,
};

/** Introduces a cellar. The steps about zones and history are only shown if there are any. */
export function WCWalkthrough() {
  const isConnected = useAppSelector(getIsWCWithConnectivity);
  const hasHistory = useAppSelector(checkCellarWinesHasActivities);
  // A condition that isn't met leaves false in the list, which is then removed. Without a
  // connection and a history, only ADD and LIST remain, in this order.
  const names = [isConnected && 'ZONES', 'ADD', 'LIST', hasHistory && 'HISTORY'].filter((name) => name !== false);
  return (
    <WalkthroughPage
      tutorialKey="WC_Walkthrough"
      steps={() =>
        names.map((name) => ({
          svg: drawings[name],
          title: `WC.WALKTHROUGH.${name}_TITLE`,
          description: `WC.WALKTHROUGH.${name}_DESCRIPTION`,
        }))
      }
    />
  );
}
