/*
 * Shows the promotional cards of one energy provider, or a page status when there are none. The
 * component dispatches a fetch for the provider's name and reads the result back from the blog
 * slice, so cards and progress reach it through the store and not from the dispatch. Each card
 * takes its badge and its button from the same status lookup.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { EditorialCard } from '@/_shared/design-system/components/cards/EditorialCard';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { CardOrPromo } from '../../articles/model/contentRecords';
import { getStatusInfo } from '../../articles/model/getStatusInfo';
import { blogSlice } from '../../articles/state/blogSlice';

const { actions, selectors } = blogSlice;

/**
 * The status sets the badge's text and colours and also decides on the button. An available offer
 * without a link keeps its badge but gets no button, and an empty `buttonText` falls back to the
 * translated default.
 */
function OfferCard({ images, status, title, description, link, buttonText }: CardOrPromo) {
  const { label, isAvailable } = getStatusInfo(status);
  return (
    <CardFrame borderRadius={16} width="100%">
      <Picture source={contentPicture('offer', images[0])} height={160} />
      <Box
        style={styles.corner}
        backgroundColorKey={isAvailable ? 'kuv_sem_color_accent_primary' : 'kuv_sem_color_surface_high'}
      >
        <Typography
          variant="body_sm_bold"
          colorKey={isAvailable ? 'kuv_sem_color_onAccent_primary' : undefined}
          style={styles.capitals}
        >
          {translate(label)}
        </Typography>
      </Box>
      <Box gap={8} padding={16} alignItems="flex-start">
        <Typography variant="body_md_bold">{title}</Typography>
        <Typography variant="body_sm_regular">{description}</Typography>
        {isAvailable && !!link && (
          <ActionButton
            variant="secondary"
            label={buttonText || translate('MARKETING.ENERGY_PROVIDER.OPEN_OFFER')}
            onPress={() => void openAddress(link)}
          />
        )}
      </Box>
    </CardFrame>
  );
}

/** What a provider offers together with the maker. */
export function ProviderOffers({ providerName }: { providerName: string }) {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectors.getEnergyProviderCards);
  const progress = useAppSelector((state) => selectors.getProgress(state, 'providerCards'));

  // The cleanup also runs before the effect for a new name: going from provider A to B dispatches
  // the clearing first and then the fetch for B.
  useEffect(() => {
    dispatch(actions.fetchEnergyProviderPromos(providerName));
    return () => void dispatch(actions.clearEnergyProviderCards());
  }, [dispatch, providerName]);

  // Cards take precedence over the progress, so they stay visible during another fetch. Without
  // cards, 'ready' means that the fetch found nothing and becomes 'empty', a missing progress
  // counts as 'loading', and other values pass through.
  if (cards.length > 0) return cards.map((card) => <OfferCard key={card.id} {...card} />);
  return (
    <PageStatus
      status={progress === 'ready' ? 'empty' : (progress ?? 'loading')}
      skeleton={<EditorialCard isLoading />}
      emptyState={{ illustrationName: 'SEARCH', title: translate('MARKETING.ENERGY_PROVIDER.NO_OFFERS') }}
      onRetry={() => dispatch(actions.fetchEnergyProviderPromos(providerName))}
    />
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 12, end: 12, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
  capitals: { textTransform: 'uppercase' },
});
