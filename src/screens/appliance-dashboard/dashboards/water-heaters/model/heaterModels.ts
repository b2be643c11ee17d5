const carries = (modelName: string | undefined, code: string) => new RegExp(`\\b${code}\\b`, 'i').test(modelName ?? '');

interface Named {
  modelName?: string;
}

/** Only supports full hours, and doesn't measure the amount of hot water. */
export const isR9 = ({ modelName }: Named) => carries(modelName, 'R9');
export const isR4R6C = ({ modelName }: Named) => carries(modelName, '(R4|R6C)');
/**
 * Models with two slots per day, which only heat within a slot in eco mode. Other models have three, and heat all day
 * if there is none.
 */
export const hasFewSlots = (heater: Named) => isR9(heater) || isR4R6C(heater);
