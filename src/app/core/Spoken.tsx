import { View, type ViewProps } from 'react-native';
import { useSpoken, useSpokenChange } from './useSpoken';

interface SpokenProps extends ViewProps {
  /** Undefined while there's nothing to say. */
  text: string | undefined;
}

/**
 * Holds a message that appears while its page is open, and has screen readers read it out. With the role "status" it
 * doesn't interrupt them in browsers, but has to be there before its text.
 */
export function Spoken({ text, ...view }: SpokenProps) {
  useSpoken(text);
  return <View role="alert" {...view} />;
}

/** Holds a text that changes while people use the page, and has screen readers read out the new one. */
export function SpokenChange({ text, ...view }: SpokenProps) {
  useSpokenChange(text);
  return <View aria-live="polite" {...view} />;
}
