/*
 * Draws one band of a scale as a row, with the range in a circle in the band's colour and the
 * translated title and description beside it. The row is `accessible`, so a screen reader treats
 * it as a single element. A missing `subject` is filtered out before joining, which avoids a
 * leading space in the title.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Band } from '../model/bands';

/**
 * Width, height and corner radius alike; any radius of at least half the width gives a circle.
 */
const CIRCLE = 84;

interface BandRowProps {
  band: Band;
  /** Shown before the band's title. */
  subject?: string;
}

/** A band: its range in a coloured circle, and its explanation. */
export function BandRow({ band: { range, color, colorText, title, description }, subject }: BandRowProps) {
  return (
    <Box flexDirection="row" alignItems="center" gap={16} accessible>
      <Box
        width={CIRCLE}
        height={CIRCLE}
        borderRadius={CIRCLE}
        borderWidth={4}
        borderColor={color}
        justifyContent="center"
      >
        <Typography variant="body_sm_bold" color={colorText} textAlign="center">
          {range}
        </Typography>
      </Box>
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold">
          {[subject, translate(title, { range })].filter(Boolean).join(' ')}
        </Typography>
        <Remark>{translate(description)}</Remark>
      </Box>
    </Box>
  );
}
