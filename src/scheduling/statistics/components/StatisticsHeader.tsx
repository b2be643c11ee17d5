/*
 * Shows an introduction with a link that opens a bottom sheet, where each item gets an icon, two
 * texts and, if wanted, a legend. A local flag opens and closes the sheet. The flags of an item
 * choose its icon and its legend, and `energySaving` comes first in both choices.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { ZethSmartCycle } from '@/generated/icons/laundry';
import { EcoDelayStartSVG } from '@/generated/icons/signs';
import { PiggyBank } from '@/generated/icons/statistics';
import { legendsEnergySave } from '../laundry/model/ecoDelayShare';
import type { LegendItem } from '../model/LegendItem';
import { LegendaList } from './LegendaList';

/**
 * The title is also the React key of the item, so it has to be unique within one header.
 */
export interface HeaderItem {
  /** Text keys. */
  title: string;
  subTitle: string;
  /**
   * Used only if neither `energySaving` nor `smartAI` is set.
   */
  iconName?: AnyIcon;
  /**
   * Decides two things: the icon, ahead of `smartAI` and `iconName`, and the legend, ahead of
   * `legend`.
   */
  energySaving?: boolean;
  smartAI?: boolean;
  /**
   * A `legend` alone isn't shown without this flag. With the flag but no legend, the list gets an
   * empty array and has no rows.
   */
  showLegend?: boolean;
  /** The legend for `showLegend`, unless the item is about saving energy. */
  legend?: readonly LegendItem[];
}

/**
 * Takes the whole item, so it can be spread into the props.
 */
function ItemIcon({ energySaving, smartAI, iconName }: HeaderItem) {
  // Checked first, so an item with both flags set gets this icon.
  if (energySaving) return <EcoDelayStartSVG fillColor={colors.mineShaft} scale={1.25} width={40} height={40} />;
  return smartAI ? (
    <ZethSmartCycle scale={1.25} width={40} height={40} />
  ) : (
    <IconMonochrome name={iconName} size="lg" />
  );
}

/** Heads a statistics page, and explains its sections in a drawer. */
export function StatisticsHeader({ items }: { items: readonly HeaderItem[] }) {
  // The sheet only reports that it wants to close; it goes away because this flag is lowered then.
  const [isExplained, setIsExplained] = useState(false);
  return (
    <CardFrame flexDirection="row" alignItems="center" gap={16} padding={16} borderRadiusKey="kuv_sem_border_radius_lg">
      <PiggyBank color={colors.veniceBlu} />
      <Box flex={1} gap={4} alignItems="flex-start">
        <Typography variant="body_md_regular">{translate('STATISTICS.HEADER.INTRODUCTION')}</Typography>
        <LinkButton label={translate('STATISTICS.HEADER.EXPLAIN')} onPress={() => setIsExplained(true)} />
      </Box>
      <BottomSheet.Standard
        title={translate('STATISTICS.HEADER.EXPLAIN')}
        isVisible={isExplained}
        onClose={() => setIsExplained(false)}
      >
        <Box gap={20}>
          {items.map((item) => (
            <Box key={item.title} flexDirection="row" gap={12}>
              <Box width={40} alignItems="center">
                <ItemIcon {...item} />
              </Box>
              <Box flex={1} gap={6}>
                <Typography variant="body_md_bold">{translate(item.title)}</Typography>
                <Typography variant="body_sm_regular">{translate(item.subTitle)}</Typography>
                {item.showLegend && <LegendaList data={item.energySaving ? legendsEnergySave : (item.legend ?? [])} />}
              </Box>
            </Box>
          ))}
        </Box>
      </BottomSheet.Standard>
    </CardFrame>
  );
}
