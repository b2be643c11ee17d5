import { View, type ViewProps } from 'react-native';
import { useSpoken } from './useSpoken';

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
