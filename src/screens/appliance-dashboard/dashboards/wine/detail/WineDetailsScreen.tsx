import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { WinePage } from './components/WinePage';
import { BottleEditor } from './editor/BottleEditor';
import { blankWine } from './model/bottleDraft';

/** A bottle to look at, to be changed, or to be checked before it joins the list. */
export function WineDetailsScreen() {
  const { item, isDetail, isEdit, isAddWine = false, byVivino, originScreen } = useKuvRoute<'WineDetails'>().params;
  if (isDetail && !isEdit) return <WinePage item={item as WineBottle} />;
  // What a scan knows of a wine doesn't count the bottles.
  const wine = { ...blankWine, ...item, ...(isAddWine && { quantity: 1 }) };
  return (
    <BottleEditor
      wine={wine}
      isAdding={isAddWine}
      isKnown={byVivino ?? wine.vivinoWineId !== null}
      isFromInventory={originScreen !== undefined}
    />
  );
}
