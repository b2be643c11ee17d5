import type { SemanticTokens } from './createSemanticTokens';
import type { Prefixed } from './prefixed';

type Names<Table> = keyof Table extends `kuv_sem_${infer Name}` ? Name : never;
type LengthName =
  | Names<SemanticTokens['borders']>
  | Names<SemanticTokens['spacing']>
  | Names<SemanticTokens['icons']>
  | Names<SemanticTokens['sizes']>;

/** A semantic token by its key without "kuv_sem_", several lengths that are added up, or a fixed value. */
type Source = Names<SemanticTokens['colors']> | LengthName | readonly LengthName[] | number | `#${string}`;
type Values<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends `color_${string}` | `#${string}` ? string : number;
};

/** Defines the tokens of one component as a table of their sources. Returns the function that computes the values. */
export function defineFamily<Prefix extends `kuv_comp_${string}`, const Table extends Readonly<Record<string, Source>>>(
  prefix: Prefix,
  table: Table,
) {
  return ({ semanticTokens }: { semanticTokens: SemanticTokens }) => {
    const { colors, borders, spacing, icons, sizes } = semanticTokens;
    const semantic: Readonly<Record<string, string | number>> = {
      ...colors,
      ...borders,
      ...spacing,
      ...icons,
      ...sizes,
    };
    const valueOf = (source: Source): string | number => {
      if (typeof source === 'object') return source.reduce((sum, length) => sum + Number(valueOf(length)), 0);
      return semantic[`kuv_sem_${source}`] ?? source;
    };
    return Object.fromEntries(
      Object.entries(table).map(([key, source]) => [prefix + key, valueOf(source)]),
    ) as Prefixed<Prefix, Values<Table>>;
  };
}
