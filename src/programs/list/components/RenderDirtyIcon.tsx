/*
 * Picks an icon and a text for a level of dirt, or leaves the box empty if the level is missing or
 * unknown.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { DirtyLittle, DirtyNormal, DirtyVery } from '@/generated/icons/laundry';

/**
 * The position is the level: 0 for little, 1 for normal and 2 for very dirty.
 */
const icons = [DirtyLittle, DirtyNormal, DirtyVery];

/** How much dirt a program is meant for, from 0 to 2. */
export function RenderDirtyIcon({ dirty }: { dirty?: number }) {
  const color = useDesignSystem().semanticTkn.colors.kuv_sem_color_onSurface_primary;
  // A missing level becomes -1, which no array element has, so Icon is undefined. The same happens
  // with 3 or NaN.
  const Icon = icons[dirty ?? -1];
  return (
    <Box flexDirection="row" alignItems="center" gap={3}>
      {Icon && (
        <>
          <Icon width={30} height={30} color={color} />
          <Typography variant="body_xs_regular">{translate(`PROGRAM_LIST.FOR_DIRT.${dirty}`)}</Typography>
        </>
      )}
    </Box>
  );
}
