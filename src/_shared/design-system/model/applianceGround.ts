import type { ComponentTokens } from './tokens/createComponentTokens';

type Tokens = ComponentTokens['applianceStatus'];
type FamilyOf<Key> = Key extends `kuv_comp_applianceStatus_color_${infer Name}` ? Name : never;

/** The families of appliances that have a colour of their own. */
export type ApplianceFamily = FamilyOf<keyof Tokens>;

/**
 * The colour behind an appliance of this family. Chrome's automatic dark mode inverts texts and light colours, but the
 * token of washers is just too dark for it: the text would be light on light.
 */
export const applianceGround = (tokens: Tokens, family: ApplianceFamily) =>
  family === 'washer' ? '#B5D5ED' : tokens[`kuv_comp_applianceStatus_color_${family}`];
