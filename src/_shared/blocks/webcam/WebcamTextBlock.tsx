/*
 * Puts a short dark text on a translucent white plate, centred in its parent.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** A picture's caption, with enough contrast on any picture. */
export function WebcamTextBlock({ lastShotTitle, isBold = false }: { lastShotTitle: string; isBold?: boolean }) {
  // The width is fixed, so a longer title wraps, and as 37 is just the minimum height, the plate
  // can grow with it.
  return (
    <Box
      alignSelf="center"
      justifyContent="center"
      width={192}
      minHeight={37}
      borderRadius={12}
      opacity={0.8}
      backgroundColor={colors.solidWhite}
    >
      <Typography variant={isBold ? 'body_sm_bold' : 'body_sm_regular'} color={colors.mineShaft} textAlign="center">
        {lastShotTitle}
      </Typography>
    </Box>
  );
}
