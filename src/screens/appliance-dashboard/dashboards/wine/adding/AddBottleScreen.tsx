import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { BottleEditor } from '../detail/editor/BottleEditor';
import { blankWine } from '../detail/model/bottleDraft';
import { ScanTutorial } from './components/ScanTutorial';
import { WineLabelScanner } from './WineLabelScanScreen';

/** Adds a wine: by its label, or by hand. */
export function AddBottleScreen() {
  const { originScreen, isByHand = false } = useKuvRoute<'AddBottle'>().params;
  if (isByHand) return <BottleEditor wine={blankWine} isAdding isFromInventory={originScreen !== undefined} />;
  /** The way back from there leads to the camera. */
  const typeByHand = () => NavigationService.navigate('WineDetails', { item: {}, isAddWine: true, originScreen });
  return (
    <>
      <WineLabelScanner originScreen={originScreen} onTypeByHand={typeByHand} />
      <ScanTutorial />
    </>
  );
}
