import { useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import type { SelectOption } from '@/_shared/design-system/model/SelectOption';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { deleteWine, likeWine } from '../../changeWine';
import { openWine } from '../openWine';

interface WineOptionsDrawerProps {
  wine: WineBottle;
  /** It's done with the wine: it can be taken away. */
  onClose: () => void;
}

/** What else can be done with a wine of the list. */
export function WineOptionsDrawer({ wine, onClose }: WineOptionsDrawerProps) {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);

  const options: readonly SelectOption[] = [
    { id: 'open', label: translate('WC.WINE_LIST.OPEN'), leftIcon: 'icon.common.edit' },
    wine.favourite
      ? {
          id: 'like',
          label: translate('WC.WINE_HISTORY_DRAWER.REMOVE_FROM_WISHLIST'),
          leftIcon: 'icon.common.favorite-fill',
        }
      : {
          id: 'like',
          label: translate('WC.WINE_HISTORY_DRAWER.ADD_TO_WISHLIST'),
          leftIcon: 'icon.common.favorite-outline',
        },
    { id: 'delete', label: translate('WC.WINE_LIST.DELETE'), leftIcon: 'icon.cross.delete' },
  ];

  function choose(id: string) {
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
    <Popup.Standard
      contents={[
        {
          title: translate('WC.WINE_LIST.DELETE_TITLE', { name: wine.name }),
          description: translate('WC.WINE_LIST.DELETE_DESCRIPTION'),
        },
      ]}
      primaryButton={{
        label: translate('WC.WINE_LIST.DELETE'),
        variant: 'dangerPrimary',
        onPress() {
          onClose();
          dispatch(deleteWine(wine));
        },
        testID: 'confirm-delete',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: onClose }}
      onCloseHandler={onClose}
    />
  );
}
