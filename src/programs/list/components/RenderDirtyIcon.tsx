import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { DirtyLittle, DirtyNormal, DirtyVery } from '@/generated/icons/laundry';

const levels = [
  { Icon: DirtyLittle, text: 'Low dirty' },
  { Icon: DirtyNormal, text: 'Medium dirty' },
  { Icon: DirtyVery, text: 'High dirty' },
];

/** How much dirt a program is meant for, from 0 to 2. */
export function RenderDirtyIcon({ dirty }: { dirty?: number }) {
  const color = useDesignSystem().semanticTkn.colors.kuv_sem_color_onSurface_primary;
  const level = levels[dirty ?? -1];
  return (
    <Box flexDirection="row" alignItems="center" gap={3}>
      {level && (
        <>
          <level.Icon width={30} height={30} color={color} />
          <Typography variant="body_xs_regular">{level.text}</Typography>
        </>
      )}
    </Box>
  );
}
