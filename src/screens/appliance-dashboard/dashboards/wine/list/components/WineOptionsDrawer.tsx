/*
 * Offers a sheet with the actions for one wine and, for deleting, a question in its place. The
 * parent mounts the component to open it and unmounts it on `onClose`. Opening and liking close
 * the sheet at once, while deleting first passes through `isAsking` and waits for the answer.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import type { SelectOption } from '@/_shared/design-system/model/SelectOption';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { deleteWine, likeWine } from '../../changeWine';
import { openWine } from '../openWine';

interface WineOptionsDrawerProps {
  wine: WineBottle;
  /** Called when the drawer can be unmounted. */
  onClose: () => void;
}

/** Further actions for a wine in the list. */
export function WineOptionsDrawer({ wine, onClose }: WineOptionsDrawerProps) {
  const dispatch = useAppDispatch();
  // Decides which of the two is rendered, the sheet or the question; they are never shown
  // together.
  const [isAsking, setIsAsking] = useState(false);

  // The ids are what `choose` receives. The label and icon of the second option follow from
  // whether the wine is a favourite now.
  const options: readonly SelectOption[] = [
    { id: 'open', label: translate('WC.WINE_LIST.OPEN'), leftIcon: 'icon.common.edit' },
    {
      id: 'like',
      label: translate(`WC.WINE_HISTORY_DRAWER.${wine.favourite ? 'REMOVE_FROM' : 'ADD_TO'}_WISHLIST`),
      leftIcon: wine.favourite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline',
    },
    { id: 'delete', label: translate('WC.WINE_LIST.DELETE'), leftIcon: 'icon.cross.delete' },
  ];

  // An id other than 'delete' and 'open' counts as 'like', so a new option needs its own branch
  // here.
  function choose(id: string) {
    // Returns without calling `onClose`, as the parent could then unmount the component before the
    // question appears.
    if (id === 'delete') return setIsAsking(true);
    onClose();
    if (id === 'open') openWine(wine);
    else dispatch(likeWine(wine));
  }

  if (!isAsking)
    return (
      <BottomSheet.Select
        isVisible
        title={wine.name}
        options={options}
        onSelect={({ id }) => choose(id)}
        onClose={onClose}
      />
    );
  return (
    <QuestionDialog
      title={translate('WC.WINE_LIST.DELETE_TITLE', { name: wine.name })}
      description={translate('WC.WINE_LIST.DELETE_DESCRIPTION')}
      button={{ label: translate('WC.WINE_LIST.DELETE'), variant: 'dangerPrimary', testID: 'confirm-delete' }}
      onAnswer={(isConfirmed) => {
        // Closes on either answer; the wine is deleted only after a confirmation.
        onClose();
        if (isConfirmed) dispatch(deleteWine(wine));
      }}
    />
  );
}
