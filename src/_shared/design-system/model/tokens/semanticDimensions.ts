/*
 * Gives the primitive lengths names by purpose: borders, spacing, grid, icons, illustrations and
 * sizes. Apart from the sizes, each function picks its steps from the dimensions that it's given
 * and adds its own prefix. The functions are pure and independent, so they can be called in any
 * order.
 */
import type { PrimitiveTokens } from './createPrimitiveTokens';
import { numbered, prefixed } from './prefixed';

/**
 * Only the dimensions are asked for, so a caller can build these tokens without colours or fonts.
 */
interface Source {
  primitiveTokens: Pick<PrimitiveTokens, 'dimensions'>;
}

/**
 * radius_round is a fixed 100, not a percentage. It rounds the ends fully for shapes up to 200
 * high, since a radius needs to be half of the height.
 */
export const semanticBorders = ({ primitiveTokens: { dimensions } }: Source) =>
  prefixed('kuv_sem_border_', {
    radius_none: dimensions.kuv_pri_dimension_0,
    radius_xs: dimensions.kuv_pri_dimension_4,
    radius_sm: dimensions.kuv_pri_dimension_6,
    radius_md: dimensions.kuv_pri_dimension_8,
    radius_lg: dimensions.kuv_pri_dimension_12,
    radius_xl: dimensions.kuv_pri_dimension_24,
    radius_xxl: dimensions.kuv_pri_dimension_32,
    radius_round: dimensions.kuv_pri_dimension_100,
    weight_1: dimensions.kuv_pri_dimension_1,
    weight_2: dimensions.kuv_pri_dimension_2,
  });

/**
 * The step names belong to their own scale: lg is 12 here, but 44 among the icons and 152 among
 * the illustrations. They can't be swapped between the tables.
 */
export const semanticSpacing = ({ primitiveTokens: { dimensions } }: Source) =>
  prefixed('kuv_sem_spacing_', {
    none: dimensions.kuv_pri_dimension_0,
    xxxs: dimensions.kuv_pri_dimension_2,
    xxs: dimensions.kuv_pri_dimension_4,
    xs: dimensions.kuv_pri_dimension_6,
    sm: dimensions.kuv_pri_dimension_8,
    md: dimensions.kuv_pri_dimension_10,
    lg: dimensions.kuv_pri_dimension_12,
    xl: dimensions.kuv_pri_dimension_16,
    xxl: dimensions.kuv_pri_dimension_24,
    xxxl: dimensions.kuv_pri_dimension_32,
    xxxxl: dimensions.kuv_pri_dimension_40,
  });

/**
 * columns_count is a number of columns, not a length, although it's read from a dimension with the
 * value 8.
 */
export const semanticGrid = ({ primitiveTokens: { dimensions } }: Source) =>
  prefixed('kuv_sem_grid_', {
    columns_count: dimensions.kuv_pri_dimension_8,
    columns_gutter: dimensions.kuv_pri_dimension_16,
    columns_margin: dimensions.kuv_pri_dimension_16,
    rows_gutter: dimensions.kuv_pri_dimension_4,
    rows_offset: dimensions.kuv_pri_dimension_0,
    rows_height: dimensions.kuv_pri_dimension_4,
  });

export const semanticIcon = ({ primitiveTokens: { dimensions } }: Source) =>
  prefixed('kuv_sem_icon_', {
    xs: dimensions.kuv_pri_dimension_16,
    sm: dimensions.kuv_pri_dimension_24,
    md: dimensions.kuv_pri_dimension_32,
    lg: dimensions.kuv_pri_dimension_44,
    power: dimensions.kuv_pri_dimension_56,
  });

export const semanticIllustration = ({ primitiveTokens: { dimensions } }: Source) =>
  prefixed('kuv_sem_illustration_', {
    xs: dimensions.kuv_pri_dimension_32,
    sm: dimensions.kuv_pri_dimension_40,
    md: dimensions.kuv_pri_dimension_64,
    lg: dimensions.kuv_pri_dimension_152,
    xl: dimensions.kuv_pri_dimension_200,
  });

/**
 * Takes the same argument as its siblings but doesn't use it, as numbered makes each key from its
 * value: 44 becomes kuv_sem_size_44. The numbers are therefore a list of their own, and a length
 * that the component tables name as size_… has to be in it.
 */
export const semanticSize = (_: Source) =>
  numbered(
    'kuv_sem_size_',
    [
      4, 8, 12, 16, 20, 24, 32, 36, 40, 44, 48, 52, 56, 60, 64, 88, 104, 120, 128, 136, 156, 160, 164, 192, 200, 222,
      240, 258, 272, 285, 296, 304, 312, 328, 360, 780,
    ],
  );
