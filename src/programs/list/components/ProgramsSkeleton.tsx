/*
 * Fills the page with five placeholder cards, spaced 10 apart like the rows of the list.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ProgramDetailSkeleton } from '@/_shared/design-system/components/cards/ProgramDetailSkeleton';

export const ProgramsSkeleton = () => (
  <Box gap={10} paddingTop={16}>
    {[1, 2, 3, 4, 5].map((row) => (
      <ProgramDetailSkeleton key={row} />
    ))}
  </Box>
);
