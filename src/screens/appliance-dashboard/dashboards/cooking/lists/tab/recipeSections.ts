/*
 * Tells `RecipeSection` how each kind of row looks and behaves. The optional fields steer it:
 * without `moreScreen` the header has no link, and without `emptyText` the row is hidden when it
 * is empty and not loading.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { Screen } from '@/app/core/Screen';
import { members } from '@/appliances/model/phases/members';
import { GlyphMap } from '@/generated/icons/glyphs';

/**
 * The type below has the same name and is the union of these keys, so a new member doesn't compile
 * until `recipeSections` has an entry for it.
 */
export const EnumCarouselRecipes = members('FAVORITES', 'LAST', 'VIDEO', 'SEASONAL_RECIPES');
export type EnumCarouselRecipes = keyof typeof EnumCarouselRecipes;

interface Section {
  sectionIcon: AnyIcon;
  /**
   * A text key, which `RecipeSection` translates.
   */
  sectionTitle: string;
  /** The route of the full list, and the test id of its button. */
  moreScreen?: 'AllFavoriteRecipes' | 'AllVideoRecipes' | typeof Screen.AllSeasonalRecipes;
  moreScreenId?: string;
  /** Shown while a section is empty that the person can fill. */
  emptyText?: string;
}

export const recipeSections: Record<EnumCarouselRecipes, Section> = {
  FAVORITES: {
    sectionIcon: GlyphMap['heart-outline'],
    sectionTitle: 'IH.RECIPES.FAVORITES',
    moreScreen: 'AllFavoriteRecipes',
    moreScreenId: 'GoToFavourite',
    emptyText: 'IH.EMPTY_STATE.NO_FAVORITE_RECIPES',
  },
  LAST: {
    sectionIcon: GlyphMap['time-schedule'],
    sectionTitle: 'OV.TOLVITASTE.LAST_RECIPES',
    emptyText: 'IH.EMPTY_STATE.NO_LAST_RECIPES',
  },
  VIDEO: {
    sectionIcon: GlyphMap.play,
    sectionTitle: 'IH.RECIPES.VIDEO_RECIPES',
    moreScreen: 'AllVideoRecipes',
    moreScreenId: 'GoToVideos',
  },
  SEASONAL_RECIPES: {
    sectionIcon: 'icon.cross.sun',
    sectionTitle: 'IH.RECIPES.NEW_SEASONAL_RECIPES',
    moreScreen: Screen.AllSeasonalRecipes,
    moreScreenId: 'GoToVideos',
  },
};
