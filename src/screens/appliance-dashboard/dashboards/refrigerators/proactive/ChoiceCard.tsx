/*
 * Lays out its children in a row on a rounded card and marks the chosen one with a gradient. The
 * gradient fills the card behind the children because it is rendered before them, and the hidden
 * overflow cuts it to the rounded corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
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
    {isBlue && <LinearGradientBox orientation="horizontal" colors={BLUES} style={StyleSheet.absoluteFill} />}
    {children}
  </Box>
);
