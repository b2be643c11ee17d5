/*
 * Lists the price bands of a tariff in a bottom sheet, each with a colour swatch, a name and an
 * explanation. The bands are derived from the tariff on each render, and their `level` completes
 * the translation keys for both texts. The sheet holds no state of its own: the parent decides
 * whether it's visible.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { priceBands } from '@/scheduling/delayed-start/tariff/model/priceBands';
import type { TariffHour } from '@/services/configuration/model/Configuration';

interface Props {
  /**
   * Needs to be the tariff of the chart being explained, as the bands are calculated from it.
   */
  tariff: readonly TariffHour[];
  isVisible: boolean;
  /**
   * Called by the sheet's own closing as well as by its button.
   */
  onClose: () => void;
}

/** The meaning of the hours' colours. */
export const SmartTariffColorMeaningDrawer = ({ tariff, isVisible, onClose }: Props) => (
  <BottomSheet.Standard
    isVisible={isVisible}
    title={translate('SMART_SOLAR.SMART_TARIFF.COLOURS')}
    onClose={onClose}
    primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: onClose }}
  >
    {priceBands(tariff).map(({ cluster, color, level }) => (
      <Box key={cluster} flexDirection="row" alignItems="center" gap={12}>
        <Box width={24} height={24} borderRadius={6} backgroundColor={color} />
        <ItemCore
          title={translate(`DELAYED_START.PRICE.${level}`)}
          description={translate(`SMART_SOLAR.SMART_TARIFF.MEANING.${level}`)}
        />
      </Box>
    ))}
  </BottomSheet.Standard>
);
