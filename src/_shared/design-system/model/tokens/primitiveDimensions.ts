import { numbered } from './prefixed';

/** Every length of the design system, in density-independent pixels. */
export const primitiveDimensions = numbered(
  'kuv_pri_dimension_',
  [
    0, 1, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 24, 28, 32, 36, 40, 44, 48, 52, 56, 60, 64, 88, 100, 104, 120, 128, 136,
    152, 156, 160, 164, 192, 200, 222, 240, 258, 272, 285, 296, 304, 312, 328, 360, 780,
  ],
);
