/** A blender's programs by their codes: 1 runs as it's set, 2 mixes drinks and soups, 3 chops. */
export const ProgramNumberMapping: Readonly<Record<string, number | undefined>> = {
  1: 1,
  2: 2,
  3: 2,
  4: 2,
  5: 3,
  6: 2,
  7: 2,
  8: 3,
  9: 3,
  10: 3,
  71: 2,
  72: 2,
  73: 3,
};

const textures: Readonly<Record<number, readonly string[] | undefined>> = {
  2: ['BL.TEXTURE.CHUNKY', 'BL.TEXTURE.SMOOTH', 'BL.TEXTURE.SILKY'],
  3: ['BL.TEXTURE.COARSE', 'BL.TEXTURE.MEDIUM', 'BL.TEXTURE.FINE'],
};

/** The text key of a texture. A number is its position; a text is a value of the parameter, which counts from 1. */
export const getTextureOrBtnRadioBL = (programNumber: number | undefined, texture: number | string | undefined) =>
  textures[programNumber ?? 0]?.[typeof texture === 'string' ? Number(texture) - 1 : (texture ?? -1)];
