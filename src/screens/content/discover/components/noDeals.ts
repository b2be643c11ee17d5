/*
 * Builds the empty state for a missing list of deals, as a function so that the texts are
 * translated when it is shown and not when the module loads.
 */
import type { EmptyStateProps } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';

export const noDeals = (): EmptyStateProps => ({
  illustrationName: 'SEARCH',
  title: translate('PROMO.SECTION.NO_DEALS_TITLE'),
  description: translate('PROMO.SECTION.NO_DEALS_DESCRIPTION'),
});
