import { pressByKey } from './pressByKey';

/** The properties of a link within a text. */
export const textLink = (open: () => void) => ({
  accessibilityRole: 'link' as const,
  onPress: open,
  ...pressByKey('link', open),
});
