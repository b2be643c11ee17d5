import { useWindowDimensions } from 'react-native';

/** What a popup's buttons, title and first lines need of the window's height. */
const OTHERS = 340;
const LEAST = 48;

/** How large a popup's picture may be, so that in a low window the question below it is seen, too. */
export function usePictureRoom() {
  const maxHeight = Math.max(LEAST, useWindowDimensions().height - OTHERS);
  return { maxHeight, illustrationSize: maxHeight < 152 ? 'md' : 'lg' } as const;
}
