/*
 * Shows the recipes and, below them, a suggestion to choose filters that are kept. The button
 * changes the store first and opens the filter page last, so those changes hold even if the person
 * leaves that page without applying anything.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { hobsSlice } from '../../state/hobsSlice';
import { recipesSlice } from '../../state/recipesSlice';
import { RecipesCollection } from './RecipesCollection';

/**
 * The recipes on a microwave's dashboard. It suggests a permanent filter until the person has followed the suggestion.
 */
export function MicrowaveDashboardBody() {
  const dispatch = useAppDispatch();
  const wasOffered = useAppSelector(recipesSlice.selectors.getPreFilterNotificationCheckbox);

  function choosePreFilter() {
    dispatch(recipesSlice.actions.toggleOnPreFilterCooking(true));
    dispatch(hobsSlice.actions.storeSavedFilter(undefined));
    // `remembers` opens the filter page with its toggle for remembering already on, though it
    // still takes effect only when the filters are applied.
    NavigationService.navigate(Screen.FiltersPage, { remembers: true });
  }

  return (
    <>
      <RecipesCollection />
      {!wasOffered && (
        <InfoBox.Standalone
          type="suggestion"
          title={translate('MW.PRE_FILTER.TITLE')}
          description={translate('MW.PRE_FILTER.DESCRIPTION')}
          button={{ label: translate('MW.PRE_FILTER.CHOOSE'), onPress: choosePreFilter }}
        />
      )}
    </>
  );
}
