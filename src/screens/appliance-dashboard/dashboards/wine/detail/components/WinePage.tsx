/*
 * Connects the stored wine to the summary and to the actions that change it. Counting and liking
 * are dispatched directly, whereas the other values are edited on pages of their own.
 * `useStoredWine` supplies the wine for both display and actions, so each press works with the
 * data of the latest render.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { addBottle, drinkBottle, likeWine } from '../../changeWine';
import { useFailedChange } from '../../components/useFailedChange';
import { useReloadSoon } from '../../components/useReloadSoon';
import { WineSummary } from '../../components/WineSummary';
import { WinePairingCard } from './WinePairingCard';
import type { VWCParameterToEdit } from '../model/VWCParameterToEdit';
import { useStoredWine } from '../useStoredWine';

/** A stored wine: changes the number of bottles, and links to the pages for its other values. */
export function WinePage({ item }: { item: WineBottle }) {
  const dispatch = useAppDispatch();
  const wine = useStoredWine(item);
  const reloadSoon = useReloadSoon();
  // Also reports failures of changes made on an edit page that was opened from here and has been
  // left since.
  useFailedChange();

  // Takes the action creator, so that plus and minus share the reload. Each press restarts its
  // wait of 1500 ms: presses at 0, 400 and 800 ms lead to three changes but a single reload, at
  // 2300 ms.
  const count = (change: typeof addBottle) => {
    dispatch(change(wine));
    reloadSoon();
  };
  // Returns the press handler for a parameter, so nothing is opened while rendering.
  const edit = (parameter: VWCParameterToEdit) => () =>
    NavigationService.navigate('EditBottleParameter', { item: wine, parameter });
  return (
    <PageFrame
      action={{
        iconMonochromeName: wine.favourite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline',
        accessibilityLabel: translate(wine.favourite ? 'WC.WISHLIST.REMOVE' : 'WC.WISHLIST.ADD'),
        onPress: () => dispatch(likeWine(wine)),
      }}
      buttons={{
        buttonPrimary: {
          label: translate('WC.VIRTUAL_WINE_DETAILS.EDIT'),
          // With `isEdit` and without `isAddWine`, `WineDetailsScreen` opens the editor for the
          // stored wine rather than for a new one.
          onPress: () => NavigationService.navigate('WineDetails', { item: wine, isEdit: true }),
          testID: 'edit-wine',
        },
      }}
    >
      <WineSummary
        wine={wine}
        onPressPlus={() => count(addBottle)}
        onPressMinus={() => count(drinkBottle)}
        onChangeVintage={edit('VINTAGE')}
        onChangePrice={edit('PRICE')}
        onChangePosition={edit('POSITION')}
      />
      <WinePairingCard wine={wine} />
    </PageFrame>
  );
}
