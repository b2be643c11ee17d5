/*
 * Draws a filled circle, as its radius exceeds half its size.
 */
import { Box } from '@/_shared/design-system/components/Box';

const SIZE = 15;

export const Dot = ({ color }: { color: string }) => (
  <Box width={SIZE} height={SIZE} borderRadius={SIZE} backgroundColor={color} />
);
