/*
 * Shows an empty page with a button to the recipes tab in place of a recipe that can't be found.
 * The store tells whether the person's own recipes have come, and that decides the title.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { hobsSlice } from '../state/hobsSlice';
import { openRecipesTab } from './openRecipesTab';

/** Replaces a page whose recipe has been deleted or isn't loaded yet. */
export function RecipeGone({ title }: { title: string }) {
  // Before they have come, a missing recipe may just be late, so it isn't called gone.
  const haveCome = useAppSelector(hobsSlice.selectors.haveOwnRecipesCome);
  return (
    <PageFrame
      title={title}
      status="empty"
      emptyState={{
        illustrationName: 'NO_DISHES',
        title: translate(haveCome ? 'OWN_RECIPES.GONE' : 'OWN_RECIPES.NOT_LOADED'),
        button: { label: translate('OWN_RECIPES.TO_RECIPES'), onPress: openRecipesTab },
      }}
    />
  );
}
