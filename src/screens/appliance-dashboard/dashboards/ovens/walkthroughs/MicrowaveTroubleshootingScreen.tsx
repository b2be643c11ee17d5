/*
 * Contains the two steps of finding help for a microwave: the categories of problems, and the
 * solutions for the one that was pressed. The categories come from the hints state and are
 * narrowed down to the appliance's model before they are shown. A press passes the category's code
 * and its untranslated title to the second screen, which leaves the rest to HintsList.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { HintsList } from '@/screens/content/hints/components/HintsList';
import { noHints } from '@/screens/content/hints/components/noHints';
import { hintsTipsSlice } from '@/screens/content/hints/state/hintsTipsSlice';
import { useHintCategories } from '@/screens/content/hints/useHints';
import { OvenPictureCard } from '../dashboard/OvenPictureCard';
import { filterTroubleshootingByApplianceModel } from './model/filterTroubleshootingByApplianceModel';

const { actions, selectors } = hintsTipsSlice;

/** The categories of problems for this microwave model. */
export function MicrowaveTroubleshootingScreen() {
  const dispatch = useAppDispatch();
  const model = useApplianceRecord()?.modelName;
  // The page's status depends on the filtered list, so it can count as empty although the state
  // holds categories for other models.
  const troubles = filterTroubleshootingByApplianceModel(useAppSelector(selectors.troubleshootingCategoryList), model);
  // This matters only while there are no cards: existing ones stay visible during another request.
  // Without cards, loading comes first, and after it the status of the hint categories, which is
  // 'empty' if none is given.
  const isLoading = useAppSelector(selectors.troubleshootingCategoryListLoading);
  // Both lists come from the same request.
  const { status = 'empty' } = useHintCategories();
  return (
    <PageFrame
      title={translate('MW.TROUBLESHOOTING.TITLE')}
      status={troubles.length > 0 ? undefined : isLoading ? 'loading' : status}
      onRetry={() => dispatch(actions.retrieveHintsCategory())}
      emptyState={noHints()}
    >
      <Box gap={12}>
        {troubles.map(({ code: category, title: label, description, imagePath }) => (
          <OvenPictureCard
            key={category}
            picture={imagePath}
            title={translate(label)}
            description={description && translate(description)}
            onPress={() => NavigationService.navigate('ApplianceSingleTroubleshootingMicrowave', { category, label })}
          />
        ))}
      </Box>
    </PageFrame>
  );
}

/** The solutions for one category. */
export function ApplianceSingleTroubleshootingMicrowave() {
  const { category, label } = useKuvRoute<'ApplianceSingleTroubleshootingMicrowave'>().params;
  // The key makes React mount a new list for another category, so no local state of the previous
  // one is left.
  return <HintsList key={category} category={category} label={label} />;
}
