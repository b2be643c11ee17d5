import type { Tone } from './types';

/** What a tone makes of a colour's value from 0 to 1: it's multiplied by `slope`, and `shift` is added. */
export const lineOf = ({ brightness, contrast }: Tone) => ({
  slope: brightness * contrast,
  shift: (1 - contrast) / 2,
});
