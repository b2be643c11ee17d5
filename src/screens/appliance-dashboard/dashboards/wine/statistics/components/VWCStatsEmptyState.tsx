/*
 * Offers two ways out of an empty cellar: adding a wine as the main action and adding sample wines
 * as the secondary one. The card just reports the presses; what is added, and when the card gives
 * way to the statistics, is up to its caller.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { EmptyChart } from '@/_shared/design-system/components/charts/EmptyChart';
import { translate } from '@/app/core/translate';

interface VWCStatsEmptyStateProps {
  onAddWine: () => void;
  onAddMockWines: () => void;
}

/** Shown for an empty cellar, with buttons for adding wines. */
export const VWCStatsEmptyState = ({ onAddWine, onAddMockWines }: VWCStatsEmptyStateProps) => (
  <CardFrame padding={16} gap={16} borderRadius={16}>
    <EmptyChart text={translate('WC.VIRTUAL_WINE_STATS.EMPTY')} />
    <Box alignItems="center" gap={8}>
      <ActionButton label={translate('WC.VIRTUAL_WINE_STATS.ADD_WINE')} onPress={onAddWine} />
      <ActionButton
        variant="secondary"
        label={translate('WC.VIRTUAL_WINE_STATS.ADD_SAMPLES')}
        onPress={onAddMockWines}
        testID="add-sample-wines"
      />
    </Box>
  </CardFrame>
);
