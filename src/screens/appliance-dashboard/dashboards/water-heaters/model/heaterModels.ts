const carries = (modelName: string | undefined, code: string) => new RegExp(`\\b${code}\\b`, 'i').test(modelName ?? '');

interface Named {
  modelName?: string;
}

/** It knows full hours only, and doesn't measure its hot water. */
export const isR9 = ({ modelName }: Named) => carries(modelName, 'R9');
export const isR4R6C = ({ modelName }: Named) => carries(modelName, '(R4|R6C)');
/** Eco mode heats only within slots, of which there are two a day. The others know three, and heat all day without. */
export const hasFewSlots = (heater: Named) => isR9(heater) || isR4R6C(heater);
