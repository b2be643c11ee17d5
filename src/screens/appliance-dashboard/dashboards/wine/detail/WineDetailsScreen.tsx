import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { blankWine } from '@/services/model/records/blankWine';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { useWineListStatus } from '../components/useStoredWines';
import { WinePage } from './components/WinePage';
import { BottleEditor } from './editor/BottleEditor';
import { useStoredWine } from './useStoredWine';

/** A bottle's page: read-only, for editing, or for checking before it's added to the list. */
export function WineDetailsScreen() {
  const { item, isDetail, isEdit, isAddWine = false, byVivino, originScreen } = useKuvRoute<'WineDetails'>().params;
  // Uses the current data from the store, as the response to an earlier change may arrive while the page is open.
  const stored = useStoredWine(item as WineBottle);
  const list = useWineListStatus();
  if (isDetail && !isEdit) return <WinePage item={stored} />;
  // The list tells whether the wine already exists. Without it a second entry is better than none.
  if (isAddWine && item.vivinoWineId && list.status === 'loading')
    return <PageFrame title={translate('WC.ADD_BOTTLE.ADD')} {...list} />;
  // A scan only identifies the wine. The number of bottles and the zone have to be set.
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
