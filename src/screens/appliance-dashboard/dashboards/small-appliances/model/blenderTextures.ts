import { getOptionsByJugType, JugNumberMapping } from './jugs';

/**
 * The jug for each of a blender's programs, by the program's code. The first program works with any jug, and has no
 * texture.
 */
export const ProgramNumberMapping: Readonly<Record<string, number | undefined>> = {
  2: 3,
  3: 3,
  4: 3,
  5: 3,
  6: 1,
  7: 1,
  8: 2,
  9: 2,
  10: 2,
  71: 3,
  72: 3,
  73: 2,
};

/** The text key of a texture. A number is an index; a string is a value of the parameter, which starts at 1. */
export const getTextureOrBtnRadioBL = (programNumber: number | undefined, texture: number | string | undefined) =>
  getOptionsByJugType(JugNumberMapping[String(programNumber)]).data[
    typeof texture === 'string' ? Number(texture) - 1 : (texture ?? -1)
  ]?.value;
