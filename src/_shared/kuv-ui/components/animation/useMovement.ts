import { useReducedMotion } from '@/platform/motion/useReducedMotion';

/**
 * Whether an animation plays, shows a single frame, or is replaced by a still picture. With reduced motion only
 * essential animations play: those that show progress.
 */
export function useMovement(isEssential = false, hasStill = false): 'plays' | 'frozen' | 'absent' {
  const wantsCalm = useReducedMotion();
  if (isEssential || wantsCalm === false) return 'plays';
  return hasStill || wantsCalm === undefined ? 'absent' : 'frozen';
}
