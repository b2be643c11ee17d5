/*
 * Shows one cycle of the ranking with its rank, title, description and figures. The whole card is
 * pressable, and the presence of `onPress` alone decides whether it's enabled. A disabled card
 * passes on the reason, so the caller doesn't have to explain it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { DurationIcon } from '@/generated/icons/signs';
import type { RankedCycle } from '../model/cyclesMock';

interface RankedCycleCardProps {
  /**
   * The title and the description are text keys and get translated here. The temperature, load and
   * duration are displayed as they are, with the units already in them.
   */
  cycle: RankedCycle;
  /** Undefined if the appliance doesn't have the program. */
  onPress?: () => void;
}

export function RankedCycleCard({ cycle, onPress }: RankedCycleCardProps) {
  // The texts also serve as React keys, so they have to differ within a card, as '40°', '5 kg' and
  // '4h 49m' do. `as const` keeps the icon names as literals instead of widening them to strings.
  const figures = [
    { icon: 'icon.cross.temperature', text: cycle.temp },
    { icon: 'icon.cross.weight', text: cycle.loadCapacity },
    { icon: DurationIcon, text: cycle.duration },
  ] as const;
  return (
    <CustomPressable
      onPress={() => onPress?.()}
      isDisabled={!onPress}
      disabledReason={translate('LAUNDRY.RANKING.NOT_ON_APPLIANCE')}
      testID={`rank-${cycle.rank}`}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap={16}
        padding={16}
        borderRadius={16}
        backgroundColorKey="kuv_sem_color_surface_containerLow"
      >
        <Typography variant="title_lg" colorKey="kuv_sem_color_accent_primary">
          {cycle.rank}
        </Typography>
        <Box flex={1} gap={4}>
          <Typography variant="title_xs">{translate(cycle.title)}</Typography>
          <Remark>{translate(cycle.description)}</Remark>
          <Box flexDirection="row" flexWrap="wrap" gap={16} marginTop={4}>
            {figures.map(({ icon, text }) => (
              <Box key={text} flexDirection="row" alignItems="center" gap={4}>
                <IconMonochrome name={icon} size="sm" />
                <Typography variant="body_sm_bold">{text}</Typography>
              </Box>
            ))}
          </Box>
        </Box>
      </Box>
    </CustomPressable>
  );
}
