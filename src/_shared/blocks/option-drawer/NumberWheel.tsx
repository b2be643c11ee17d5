import { Box } from '@/_shared/design-system/components/Box';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { WheelProps } from '@/_shared/kuv-ui/components/pickers/Wheel';

const SIZE = { height: 220, rowHeight: 52, textSizes: { chosen: 32, other: 22 } };

const LoadedWheel = lazyPart<WheelProps<number>>(
  'Wheel',
  async () => (await import('@/_shared/kuv-ui/components/pickers/Wheel')).Wheel,
  ({ style }) => <Box height={SIZE.height} style={style} />,
);

/** The wheel in the size for drawers and dialogs. Its code is loaded when it's first shown. */
export const NumberWheel = (props: WheelProps<number>) => <LoadedWheel {...SIZE} {...props} />;
