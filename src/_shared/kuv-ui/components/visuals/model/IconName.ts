import type { named } from '@/media/icons/model/families/named';
import type { GlyphName } from '@/media/icons/model/glyphs';

/** The icons that older screens call by a short name: glyphs and vector icons. */
export type IconName = GlyphName | keyof typeof named;
