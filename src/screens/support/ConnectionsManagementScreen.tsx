/*
 * Lists the support guides from the store and opens the one that is tapped. It requests nothing
 * itself: the categories come from the support slice, and useHelpFirst is told whether they are
 * there. A tap empties the stored steps and hands the next page a query, from which that page
 * loads the guide. The contacts stay below, with or without guides.
 */
import { List } from '@/_shared/design-system/components/items/List';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { Contacts } from './components/Contacts';
import { LeadingRow } from './components/LeadingRow';
import { getArrayOfObjWithoutDuplicates } from './model/getArrayOfObjWithoutDuplicates';
import { guideQueryOf } from './model/queries';
import { supportSlice } from './state/supportSlice';
import { useHelpFirst } from './useHelpFirst';

const { actions, selectors } = supportSlice;

/** The guides that the support page has loaded, and whom to ask when none helps. */
export function ConnectionsManagementScreen() {
  const dispatch = useAppDispatch();
  const { brand } = useKuvRoute<'ConnectionsManagement'>().params;
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  // Stays undefined until categories are stored. An empty list is a valid answer and counts as
  // loaded, so it leads to the empty state and not to a missing-data case.
  const loaded = useAppSelector(selectors.getSupportCategories)?.categories;
  const categories = loaded ?? [];
  useHelpFirst(!!loaded);

  // The order matters: if the old steps were still stored when the next page opens, that page
  // would take them for the chosen guide and show them.
  function open(category: string) {
    // Clears the previous guide. The next page requests its own.
    dispatch(actions.storeSupportGuideHelpSteps(undefined));
    // Without an active appliance the spread adds nothing and the query holds the category alone.
    // The category comes last, so it wins over a field of the same name from guideQueryOf.
    const query = { ...(appliance && guideQueryOf(appliance, brand)), category };
    NavigationService.navigate('SupportGuideSteps', { query });
  }

  return (
    <PageFrame title={translate('SUPPORT.GUIDES.TITLE')}>
      {categories.length === 0 ? (
        <EmptyState
          illustrationName="NO_DATA"
          title={translate('SUPPORT.GUIDES.EMPTY_TITLE')}
          description={translate('SUPPORT.GUIDES.EMPTY_DESCRIPTION')}
        />
      ) : (
        <List.Item>
          {getArrayOfObjWithoutDuplicates(categories, 'id').map(({ id, title, description }) => (
            <LeadingRow
              key={id}
              title={translate(title)}
              description={translate(description)}
              onPress={() => open(id)}
              testID={`guide-${id}`}
            />
          ))}
        </List.Item>
      )}
      <Contacts />
    </PageFrame>
  );
}
