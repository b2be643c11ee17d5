/*
 * Collects icons under short lookup names, partly by reusing rows from other families and partly
 * by naming motifs directly. Because the reused rows are read from those families, a change to a
 * drawing there shows up here as well, and renaming a key there breaks this table. Rows passed
 * through growing gain square sizing and a view box unless they set their own, since the icon is
 * spread last. TennisBall, for example, has a view box but no sizing, so it gains the square
 * sizing.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily, type IconRow } from '../iconRows.ts';
import { kitchen } from './kitchen.ts';
import { pets } from './pets.ts';
import { signs } from './signs.ts';
import { tv } from './tv.ts';
import { wine } from './wine.ts';

/** Callers only pass a width, so the height follows it. */
const growing = (icon: IconRow): IconRow => ({ sizing: 'square', viewBox: true, ...icon });
/**
 * Without as const, TypeScript would widen 'color' to string and lose the literal that says where
 * the paint comes from.
 */
const tinted = { paint: { from: 'color', or: colors.mineShaft } } as const;

/** The icons behind the short names that older screens use. */
export const named = iconFamily(
  { size: 40, sizing: 'square', viewBox: true, ...tinted },
  {
    number0: growing(signs.Number0),
    number1: growing(signs.Number1),
    number2: growing(signs.Number2),
    number3: growing(signs.Number3),
    number4: growing(signs.Number4),
    number5: growing(signs.Number5),
    number6: growing(signs.Number6),
    number7: growing(signs.Number7),
    number8: growing(signs.Number8),
    number9: growing(signs.Number9),
    backTv: growing(tv.BackTv),
    hamburgerMenu: growing(tv.HamburgerMenu),
    mute: growing(tv.Mute),
    bottles: wine.Bottles,
    removeBottle: wine.RemoveBottle,
    petHealthLevel: pets.PetHealthLevel,
    petPill: pets.PetPill,
    petUser: pets.PetUser,
    syringe: pets.Syringe,
    calendarEmpty: signs.CalendarEmpty,
    cancel: growing(signs.Cancel),
    checkShoppingList: growing(signs.CheckShoppingListIcon),
    emptyStateFavorites: growing(signs.EmptyStateFavorites),
    emptyStatePrograms: growing(signs.EmptyStatePrograms),
    emptyStateRecipes: growing(signs.EmptyStatePrograms),

    RefreshIcon: 'refresh',
    addBottle: 'bottlePlus',
    arrowRight: 'chevron_right',
    commonMinus: 'remove',
    commonPlus: 'add',
    deleteShoppingList: 'delete',
    flashOff: 'flash_off',
    noWifi: 'wifi_off',
    WCRemoteControlOff: 'mobile_off',
    downloadAndroid: 'download',
    manualIngredient: 'grocery',
    play: 'play_arrow',
    playBlog: 'play_circle',
    starRating: 'star',
    tennis: growing(kitchen.TennisBall),
    user1x: 'person',
  },
);
