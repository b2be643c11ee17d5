/*
 * Shows help for a cordless vacuum. The route's `filterCleaningName` picks the variant: with a
 * known filter the page gets its title, cleaning steps and a button to confirm the cleaning,
 * otherwise just the general help. Troubleshooting follows in both, read from the hints' slice,
 * while `useHintCategories` tells about failure and can load again.
 */
import { EditorialSkeleton } from '@/_shared/design-system/components/cards/EditorialSkeleton';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { hintsTipsSlice } from '@/screens/content/hints/state/hintsTipsSlice';
import { useHintCategories } from '@/screens/content/hints/useHints';
import { resetActions } from '@/screens/support/maintenance/resetActions';
import { CategoryCards } from '../../contents-only/components/CategoryCards';
import { NotLoadedNote } from '../../contents-only/components/NotLoadedNote';
import { FilterSteps } from './FilterSteps';
import { filterCareOf } from './model/filterCare';
import { VacuumBadge } from './VacuumBadge';

const { selectors } = hintsTipsSlice;

/**
 * The solutions for a cordless vacuum's problems. If a filter was selected, the instructions for cleaning it come
 * first.
 */
export function CvcTroubleshootingScreen() {
  const dispatch = useAppDispatch();
  const outsideDemo = useOutsideDemo();
  const appliance = useApplianceRecord();
  // Everything about a filter on this page depends on this value, so without one the steps and the
  // button are both left out.
  const filter = filterCareOf(useKuvRoute<'ApplianceHelpCvc'>().params.filterCleaningName);
  const troubles = useAppSelector(selectors.troubleshootingCategoryList);
  const isLoading = useAppSelector(selectors.troubleshootingCategoryListLoading);
  const { status, reload } = useHintCategories();
  // A failure counts only while there is nothing to show. Troubles from an earlier load stay on
  // the page without a note.
  const hasFailed = troubles.length === 0 && status === 'failed';

  // Does nothing without an appliance or a filter, as the reset needs the appliance and the
  // filter's counter. A reset may take several actions, which are dispatched in the order of the
  // list.
  function tellCleaned() {
    if (!appliance || !filter) return;
    // The result is shown on the page with the counters.
    NavigationService.goBack();
    for (const action of resetActions(appliance, filter.counter)) dispatch(action);
  }

  // The section is left out when loading has ended without troubles and without failure, so no
  // heading stands above an empty list. The skeleton needs an empty list too, and doesn't cover
  // known troubles during a reload.
  return (
    <PageFrame
      title={translate(filter ? `CVC.HELP.${filter.name}` : 'CVC.HELP.TITLE')}
      buttons={
        filter && {
          buttonPrimary: {
            label: translate('CVC.HELP.CLEANED'),
            onPress: () => outsideDemo(tellCleaned),
            testID: 'filter-cleaned',
          },
        }
      }
    >
      <VacuumBadge description={translate(filter ? 'CVC.HELP.FILTER_DESCRIPTION' : 'CVC.HELP.DESCRIPTION')} />
      {filter && <FilterSteps steps={filter.steps} />}
      {(troubles.length > 0 || isLoading || hasFailed) && (
        <PageSection title={translate('GLOBALS.GENERAL.TROUBLESHOOTING')}>
          {troubles.length === 0 && isLoading && <EditorialSkeleton width="100%" image title />}
          {hasFailed && <NotLoadedNote title="CONTENTS.NO_HINTS" onRetry={reload} />}
          <CategoryCards categories={troubles} />
        </PageSection>
      )}
    </PageFrame>
  );
}
