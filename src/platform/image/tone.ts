import type { Tone } from './types';

/** The linear function that a tone applies to a colour channel (0 to 1): multiply by `slope`, then add `shift`. */
export const lineOf = ({ brightness, contrast }: Tone) => ({
  slope: brightness * contrast,
  shift: (1 - contrast) / 2,
});
