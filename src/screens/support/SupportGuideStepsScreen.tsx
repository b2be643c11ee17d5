/*
 * Shows one support guide as a numbered list of steps, loading it if the store has none. The query
 * arrives as a route parameter, and useAsked turns the state of the store and the request into a
 * page status. Only a guide with steps leaves that status undefined, which brings up the Done
 * button. The store holds a single guide without noting which query it belongs to, so whoever
 * opens this page has to clear the previous one first.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { SupportSteps } from '@/services/model/records/supportRecords';
import { RowsSkeleton } from './components/RowsSkeleton';
import { TipsCard } from './components/TipsCard';
import { supportSlice } from './state/supportSlice';

const { actions, selectors } = supportSlice;

/**
 * Steps are numbered by position, so index 0 gets the label 1. A step without an image and a guide
 * without a tip simply leave those parts out. The step's title doubles as its key, so titles have
 * to differ within a guide.
 */
const Guide = ({ title, description, image, steps, tip }: SupportSteps) => (
  <>
    <Picture source={contentPicture('hint', image)} height={180} borderRadius={16} />
    <Box gap={4}>
      <SectionTitle>{translate(title)}</SectionTitle>
      <Typography variant="body_md_regular">{translate(description)}</Typography>
    </Box>
    {steps.map((step, index) => (
      <Box key={step.title} gap={12}>
        <Item.Step
          step={{ label: String(index + 1) }}
          title={translate(step.title)}
          description={translate(step.description)}
        />
        {!!step.image && <Picture source={contentPicture('hint', step.image)} height={180} borderRadius={16} />}
      </Box>
    ))}
    {!!tip && <TipsCard text={translate(tip)} />}
  </>
);

/** The steps of the guide that was chosen last. */
export function SupportGuideStepsScreen() {
  const dispatch = useAppDispatch();
  const { query } = useKuvRoute<'SupportGuideSteps'>().params;
  const guide = useAppSelector(selectors.getSupportSteps);
  // The default applies only when useAsked returns no status of its own, so a status from the hook
  // is never overridden. After that, a guide with 0 steps becomes 'empty', while one with 3 steps
  // stays undefined and is shown.
  const { status = guide?.steps.length ? undefined : 'empty', onRetry } = useAsked({
    isThere: !!guide,
    isLoading: useAppSelector(selectors.getSupportStepLoading),
    // Sends the query exactly as the previous page built it, so a change to its fields belongs
    // there.
    ask: () => dispatch(actions.retrieveSupportGuideHelpSteps(query)),
  });

  return (
    <PageFrame
      title={translate('SUPPORT.GUIDES.GUIDE')}
      status={status}
      skeleton={<RowsSkeleton />}
      onRetry={onRetry}
      emptyState={{
        illustrationName: 'NO_DATA',
        title: translate('SUPPORT.GUIDES.NO_STEPS'),
        description: translate('SUPPORT.GUIDES.EMPTY_DESCRIPTION'),
      }}
      buttons={
        status
          ? undefined
          : { buttonPrimary: { label: translate('GLOBALS.GENERAL.DONE'), onPress: NavigationService.goBack } }
      }
    >
      {guide && <Guide {...guide} />}
    </PageFrame>
  );
}
