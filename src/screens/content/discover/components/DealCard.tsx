/*
 * Shows a deal as a card. A press passes the whole deal on as `articleDetail`, which is where
 * `DealDetailScreen` reads it, so no id has to be looked up there.
 */
import { PromoCard } from '@/_shared/design-system/components/cards/PromoCard';
import { NavigationService } from '@/app/core/NavigationService';
import type { Deal } from '../model/deals';
import { newsText } from '../newsText';

export const DealCard = ({ deal, cardWidth }: { deal: Deal; cardWidth: number | '100%' }) => (
  <PromoCard
    cardWidth={cardWidth}
    uri={deal.uri}
    title={newsText(deal.title)}
    description={newsText(deal.description)}
    onPress={() => NavigationService.navigate('DealDetail', { articleDetail: deal })}
  />
);
