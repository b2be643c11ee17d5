/*
 * Advertises the warranty offer on the dashboard. A press reports the interaction and then asks
 * `useWarrantyOffer` to open the popup. The card disappears once the appliance's record has an
 * extended warranty.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { useWarrantyOffer } from './useWarrantyOffer';

export function WarrantyCard() {
  const picture = useAssetPicture('CVC.DASHBOARD.BUTTON_WARRANTY_BACKGROUND', 'offer');
  const offer = useWarrantyOffer();
  // Without a record this is false, so the card is shown then as well.
  const isExtended = !!useApplianceRecord()?.extendedWarranty;
  // The interaction is reported at every press, even if the popup is already pushed and `offer`
  // therefore does nothing.
  const press = () => {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.DISCOVER_PROMO });
    offer();
  };
  // Has to stay below the hooks, since React needs the same hooks to run in each render.
  if (isExtended) return null;
  return (
    <Box
      flexDirection="row"
      overflow="hidden"
      borderRadius={10}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Box flex={1} padding={16} gap={12} alignItems="flex-start">
        <Typography variant="body_md_bold" numberOfLines={2}>
          {translate('CVC.DASHBOARD.EXTENDE_WARRANTY')}
        </Typography>
        <Button.Action size="sm" label={translate('CVC.DASHBOARD.DISCOVER_PROMO')} onPress={press} />
      </Box>
      <Picture source={picture} width={140} />
    </Box>
  );
}
