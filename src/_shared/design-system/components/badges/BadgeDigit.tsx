import { BadgeExtended, type BadgeExtendedProps } from './BadgeExtended';

/** A single character in a disc. */
export const BadgeDigit = (props: Omit<BadgeExtendedProps, 'hasDot' | 'innerX'>) => (
  <BadgeExtended {...props} innerX={0} />
);
