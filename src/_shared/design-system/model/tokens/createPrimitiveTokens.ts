/*
 * Bundles the primitive colours, dimensions and fonts once on loading; every call returns that
 * same object, so nobody may change it.
 */
import { primitiveColors } from './primitiveColors';
import { primitiveDimensions } from './primitiveDimensions';
import { primitiveFonts } from './primitiveFonts';

const primitiveTokens = { colors: primitiveColors, dimensions: primitiveDimensions, fonts: primitiveFonts };

export type PrimitiveTokens = typeof primitiveTokens;

export const createPrimitiveTokens = (): PrimitiveTokens => primitiveTokens;
