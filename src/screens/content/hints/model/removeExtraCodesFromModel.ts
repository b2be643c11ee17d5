const ofSmallAppliances = ['001', '011'];

export const modelExtraCodes: Partial<Record<string, readonly string[]>> = {
  KT: ofSmallAppliances,
  BL: ofSmallAppliances,
  TO: ofSmallAppliances,
};

/** The name of a model as contents know it, without the code of its market. */
export function removeExtraCodesFromModel(model: string, applianceType: string) {
  const codes = modelExtraCodes[applianceType];
  if (!codes) return model;
  return model.replace(codes.find((code) => model.includes(code)) ?? '', '').trim();
}
