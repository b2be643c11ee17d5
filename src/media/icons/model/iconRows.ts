import type { IconData, KitColorRule, Layer, Paint } from './IconData';

/** The position of a motif (24 x 24 units) on the canvas: the size of a centred square, or its corner and size. */
type Place = number | [x: number, y: number, side: number];

/** Part of an icon: a motif, or shapes on the icon's own canvas. */
export type RowLayer = Partial<Layer> & { motif?: string; place?: Place };

export interface IconRow extends RowLayer, Pick<IconData, 'sizing' | 'takes' | 'fixed'> {
  /** Width and height, or one number for both. */
  size: number | readonly [width: number, height: number];
  /** Only needed for icons that can be scaled. `true` means the default size of the canvas. */
  viewBox?: string | true;
  layers?: RowLayer[];
  /** Only in families whose colours are names of the kit. */
  kit?: KitColorRule;
}

type Row = string | RowLayer[] | Partial<IconRow>;

const rowOf = (row: Row): Partial<IconRow> =>
  typeof row === 'string' ? { motif: row } : Array.isArray(row) ? { layers: row } : row;

/**
 * Creates the icons of a family. `shared` contains the defaults of its rows. A string is a motif, an array the layers
 * of a drawing.
 */
export const iconFamily = <Names extends string>(shared: Partial<IconRow>, rows: Record<Names, Row>) =>
  Object.fromEntries(Object.entries<Row>(rows).map(([name, row]) => [name, { ...shared, ...rowOf(row) }])) as Record<
    Names,
    IconRow
  >;

/** Shapes with a body in one colour and their outline in another. */
export const body = (paint: Paint, linePaint: Paint, ...shapes: string[]): RowLayer => {
  const d = shapes.join('');
  return { area: d, lines: d, paint, linePaint };
};
export const lines = (paint: Paint, ...shapes: string[]): RowLayer => ({ lines: shapes.join(''), paint });
export const area = (paint: Paint, ...shapes: string[]): RowLayer => ({ area: shapes.join(''), paint });
