import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { GlyphMap } from '@/generated/icons/glyphs';

/** A play icon on a picture that links to a video. */
export const PlayBadge = ({ size = 44 }: { size?: number }) => (
  <Box
    width={size}
    height={size}
    borderRadius={size / 2}
    alignItems="center"
    justifyContent="center"
    backgroundColor={colors.solidWhite}
  >
    <IconMonochrome name={GlyphMap.play} color={colors.mineShaft} />
  </Box>
);
