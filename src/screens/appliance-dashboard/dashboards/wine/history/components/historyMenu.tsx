import type { ReactElement } from 'react';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { GlyphName } from '@/media/icons/model/glyphs';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { openLinkToAppOrWebsite } from '@/screens/content/campaigns/openLinkToAppOrWebsite';
import { WineCellarContentStyles } from '../../explore/components/WineCellarContentStyles';

interface WineRecord {
  id: string;
  wineId: string;
  favourite?: boolean;
  /** If one of these ids is set, the wine is known to the wine service and can be bought there. */
  vivinoWineId?: string | number;
  vivinoId?: string | number;
}

export interface HistoryOption {
  /** A key. */
  title: string;
  icon: ReactElement;
  visible: true;
  isFavoriteDrawerMenuPress?: boolean;
  isBuyMoreBottle?: boolean;
}

const EDIT = 'WC.WINE_HISTORY_DRAWER.EDIT_AND_RATE';
const ADD = 'WC.WINE_HISTORY_DRAWER.ADD_TO_WISHLIST';
const REMOVE = 'WC.WINE_HISTORY_DRAWER.REMOVE_FROM_WISHLIST';
const BUY = 'WC.WINE_HISTORY_DRAWER.BUY_MORE';

const option = (title: string, iconName: GlyphName, marks?: Partial<HistoryOption>): HistoryOption => ({
  title,
  icon: <IconChar iconName={iconName} style={WineCellarContentStyles.menuFont} />,
  visible: true,
  ...marks,
});

/** The menu options for a wine in the history; empty if it isn't in the person's list any more. */
export function getWineRecordOption(record: WineRecord, wines: readonly { id: string }[]): HistoryOption[] {
  if (!wines.some(({ id }) => id === record.wineId)) return [];
  return [
    option(EDIT, 'pencil'),
    option(record.favourite ? REMOVE : ADD, 'heart-filled', { isFavoriteDrawerMenuPress: !record.favourite }),
    ...(record.vivinoWineId || record.vivinoId ? [option(BUY, 'cart', { isBuyMoreBottle: true })] : []),
  ];
}

/** Runs an option. `title` may be the text key or its translation, depending on the drawer. */
export function historyMenuAction(
  { title }: Pick<HistoryOption, 'title'>,
  buyAddress: string | undefined,
  wine: WineBottle,
  onFavourite: (change: { id: string; favourite: boolean }) => void,
) {
  const is = (key: string) => translate(title) === translate(key);
  if (is(BUY)) void openLinkToAppOrWebsite(undefined, buyAddress);
  else if (is(EDIT)) NavigationService.navigate('VirtualWineDetails', { item: wine });
  else if (is(ADD) || is(REMOVE)) onFavourite({ id: wine.id, favourite: !wine.favourite });
}
