/*
 * Presents a widget by its name alone: a large icon on a disc, the translated name as a heading
 * and a description, over a gradient that starts in the widget's own colour. It needs no
 * `HubWidget` and opens nothing itself.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { getDescriptionByType, NO_DESCRIPTION } from '@/app/frame/widgets/model/widgetLooks';
import { lookOfWidget } from './WidgetIcon';

/** A widget as it's presented before it's switched on. */
export function WidgetOffer({ name }: { name: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  // `colorKey` is only a key; the gradient is given actual colours, so it's looked up in `colors`
  // below.
  const { icon, colorKey } = lookOfWidget(name);
  // `NO_DESCRIPTION` is a marker, not a text to translate. A general description replaces it here,
  // while `WidgetRow` shows none.
  const { desc } = getDescriptionByType(name);
  // Shared by the gradient's end and the disc, so that they match.
  const white = colors.kuv_sem_color_surface_containerLow;
  return (
    <LinearGradientBox colors={[colors[colorKey], white]} orientation="vertical" flex={1} borderRadius={16}>
      <Box alignItems="center" gap={16} padding={24}>
        <Box
          width={136}
          height={136}
          borderRadius={68}
          alignItems="center"
          justifyContent="center"
          backgroundColor={white}
        >
          <Box style={{ transform: [{ scale: 1.8 }] }}>
            <IconMonochrome name={icon} size="lg" />
          </Box>
        </Box>
        <Typography variant="title_md" textAlign="center" headingLevel={2}>
          {translate(name)}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center" color={colors.kuv_sem_color_onSurface_secondary}>
          {translate(desc === NO_DESCRIPTION ? 'HUBS.WIDGETS.GENERAL_DESC' : desc)}
        </Typography>
      </Box>
    </LinearGradientBox>
  );
}
