/*
 * Shows the partners of the promotions as a grid of tiles with chips to narrow them by category.
 * The partners are read from blogSlice, which the effect asks to fetch them, except in the demo.
 * Without partners, the progress of that request decides between a skeleton, an error with a retry
 * and an empty state. The chosen category is local state and filters the list already loaded, so
 * changing it sends no request.
 */
import { useEffect, useState } from 'react';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { Box } from '@/_shared/design-system/components/Box';
import { Grid } from '@/_shared/design-system/components/layout/Grid';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { PromoPartner } from '../../articles/model/contentRecords';
import { blogSlice } from '../../articles/state/blogSlice';

const { actions, selectors } = blogSlice;

const PartnerTile = ({ partnerName, partnerImage }: PromoPartner) => (
  <Box alignItems="center" gap={8}>
    <Picture source={contentPicture('offer', partnerImage)} height={88} borderRadius={16} />
    <Typography variant="body_sm_bold" textAlign="center" numberOfLines={2}>
      {partnerName}
    </Typography>
  </Box>
);

/** The shops and brands behind the deals, of all categories or of one. */
export function Partners() {
  const dispatch = useAppDispatch();
  const partners = useAppSelector(selectors.getPromoPartners);
  const progress = useAppSelector((state) => selectors.getProgress(state, 'partners'));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const [category, setCategory] = useState('');

  // isDemoMode is a dependency, so the partners are requested as soon as the demo is left while
  // this is mounted.
  useEffect(() => {
    if (!isDemoMode) dispatch(actions.retrievePromoPartners());
  }, [dispatch, isDemoMode]);

  // Progress matters only without partners: those already in the store stay visible while a new
  // request runs or fails. In the demo nothing is requested, so the empty state stands there at
  // once instead of a skeleton that would never end. An undefined progress, as before the first
  // request, counts as loading.
  if (partners.length === 0) {
    return progress === 'ready' || isDemoMode ? (
      <EmptyState
        variant="section"
        illustrationName="SEARCH"
        title={translate('PROMO.SECTION.NO_PARTNERS')}
        description={translate('PROMO.SECTION.NO_PARTNERS_DESCRIPTION')}
      />
    ) : (
      <PageStatus
        status={progress ?? 'loading'}
        skeleton={<SkeletonBlock height={120} borderRadius={16} />}
        onRetry={() => dispatch(actions.retrievePromoPartners())}
      />
    );
  }
  // The Set drops repeated categories and keeps the order of their first appearance, so partners
  // in A, B, A give the chips A and B.
  const categories = [...new Set(partners.map(({ partnerCategory }) => partnerCategory))];
  // The empty string stands for all categories: it is the initial choice, gets the translated
  // label because it is falsy, and lets each partner through the filter below.
  const choices = ['', ...categories].map((value) => ({ value, label: value || translate('GLOBALS.GENERAL.ALL') }));
  return (
    <>
      <ChipRow choices={choices} value={category} onChange={setCategory} />
      <Grid.Row>
        {partners
          .filter(({ partnerCategory }) => !category || partnerCategory === category)
          .map((partner) => (
            <Grid.Col key={partner.partnerId} span={4}>
              <PartnerTile {...partner} />
            </Grid.Col>
          ))}
      </Grid.Row>
    </>
  );
}
