/*
 * Draws a line as a box of height 1, filled with a kit colour that is grey-300 unless given.
 */
import type { KitColor } from '../../model/kitTheme';
import { KitBox } from '../layout/KitBox';

/** A line between two rows. */
export const DividerLine = ({ colorScheme = 'grey-300' }: { colorScheme?: KitColor }) => (
  <KitBox height={1} backgroundColor={colorScheme} />
);

DividerLine.displayName = 'DividerLine';
