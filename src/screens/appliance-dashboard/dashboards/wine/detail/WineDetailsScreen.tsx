import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { WinePage } from './components/WinePage';
import { BottleEditor } from './editor/BottleEditor';
import { blankWine } from './model/bottleDraft';
import { useStoredWine } from './useStoredWine';

/** A bottle to look at, to be changed, or to be checked before it joins the list. */
export function WineDetailsScreen() {
  const { item, isDetail, isEdit, isAddWine = false, byVivino, originScreen } = useKuvRoute<'WineDetails'>().params;
  // The answer to an earlier change may come while the page is open, and must not be undone by saving.
  const stored = useStoredWine(item as WineBottle);
  if (isDetail && !isEdit) return <WinePage item={stored} />;
  // A scan knows the wine, but neither how many bottles there are nor where they will lie.
  const wine = isAddWine ? { ...blankWine, ...item, quantity: 1, zone: undefined } : stored;
  return (
    <BottleEditor
      wine={wine}
      isAdding={isAddWine}
      isKnown={byVivino ?? wine.vivinoWineId !== null}
      isFromInventory={originScreen !== undefined}
    />
  );
}
