import { useReducedMotion } from './useReducedMotion';

/**
 * Whether an animation plays, shows one picture of itself, or leaves its place to a still picture. People who want no
 * movement see only what is essential: that something is going on.
 */
export function useMovement(isEssential = false, hasStill = false): 'plays' | 'frozen' | 'absent' {
  const wantsCalm = useReducedMotion();
  if (isEssential || wantsCalm === false) return 'plays';
  return hasStill || wantsCalm === undefined ? 'absent' : 'frozen';
}
