import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { colors } from '@/_shared/design-system/model/legacyColors';

const BLUES = [colors.easternBlu, colors.veniceBlu];

/** White, or blue if it's selected. */
export const ChoiceCard = ({ isChosen: isBlue, children }: { isChosen: boolean; children: ReactNode }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={8}
    paddingHorizontal={16}
    paddingVertical={8}
    borderRadius={12}
    overflow="hidden"
    backgroundColor={colors.solidWhite}
  >
    {isBlue && (
      <LinearGradientBox
        position="absolute"
        top={0}
        right={0}
        bottom={0}
        left={0}
        orientation="horizontal"
        colors={BLUES}
      />
    )}
    {children}
  </Box>
);
