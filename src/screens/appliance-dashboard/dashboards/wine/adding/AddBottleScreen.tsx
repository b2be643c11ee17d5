import { useState } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { blankWine } from '@/services/model/records/blankWine';
import { BottleEditor } from '../detail/editor/BottleEditor';
import { ScanTutorial } from './components/ScanTutorial';
import { WineLabelScanner } from './WineLabelScanScreen';

/** Adds a wine by scanning its label, or manually. */
export function AddBottleScreen() {
  const { params } = useKuvRoute<'AddBottle'>();
  // A notice may ask for another bottle while one is being typed in.
  const [first] = useState(params);
  const { originScreen, isByHand } = first.isByHand ? first : params;
  if (isByHand) return <BottleEditor wine={blankWine} isAdding isFromInventory={originScreen !== undefined} />;
  /** Going back from the form returns to the camera. */
  const typeByHand = () => NavigationService.navigate('WineDetails', { item: {}, isAddWine: true, originScreen });
  return (
    <>
      <WineLabelScanner originScreen={originScreen} onTypeByHand={typeByHand} />
      <ScanTutorial />
    </>
  );
}
