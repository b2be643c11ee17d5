import type { IconData, KitColorRule, Layer, Paint } from './IconData';

/** Where the 24 units of a motif lie on the canvas: the side of their square in the middle, or its corner and side. */
type Place = number | [x: number, y: number, side: number];

/** Part of an icon: a motif, or shapes on the icon's own canvas. */
export type RowLayer = Partial<Layer> & { motif?: string; place?: Place };

export interface IconRow extends RowLayer, Pick<IconData, 'sizing' | 'takes' | 'fixed'> {
  /** Width and height, or one number for both. */
  size: number | readonly [width: number, height: number];
  /** Only a drawing with a viewBox grows with its icon. `true`: the canvas at its default size. */
  viewBox?: string | true;
  layers?: RowLayer[];
  /** Only in families whose colours are names of the kit. */
  kit?: KitColorRule;
}

type Row = string | RowLayer[] | Partial<IconRow>;

const rowOf = (row: Row): Partial<IconRow> =>
  typeof row === 'string' ? { motif: row } : Array.isArray(row) ? { layers: row } : row;

/** The icons of a family, which share what the first argument says. A text is a motif, a list the layers of a drawing. */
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
