let presses = 0;

/** Counts the presses of buttons, to tell whether the person has used a page in between. */
export const pressCount = { add: () => void (presses += 1), get: () => presses };
