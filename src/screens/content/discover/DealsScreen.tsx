/*
 * Lists the deals as a grid of cards. `useDeals` supplies the list, its status and the reload, and
 * the page frame receives the status along with a skeleton, an empty state and the retry.
 */
import { EditorialCard } from '@/_shared/design-system/components/cards/EditorialCard';
import { Grid } from '@/_shared/design-system/components/layout/Grid';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { DealCard } from './components/DealCard';
import { noDeals } from './components/noDeals';
import { useDeals } from './components/useDeals';

export function DealsScreen() {
  // The cards are built whatever the status is, so `deals` has to be a list even while loading or
  // after a failure.
  const { deals, status, reload } = useDeals();
  return (
    <PageFrame
      title={translate('PROMO.SECTION.DEALS_TITLE')}
      status={status}
      skeleton={<EditorialCard isLoading />}
      emptyState={noDeals()}
      onRetry={reload}
    >
      <Grid.Row>
        {deals.map((deal) => (
          <Grid.Col key={deal.id} span={4} paddingGutter={6}>
            <DealCard deal={deal} cardWidth="100%" />
          </Grid.Col>
        ))}
      </Grid.Row>
    </PageFrame>
  );
}
