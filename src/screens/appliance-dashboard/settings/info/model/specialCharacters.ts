/** What a name may not hold. The pattern is global, so `test` would remember where it stopped. */
export const arraySpecialCharacters = /[!@#$%^&*(),.?":{}|<>£/=+]/g;

/** Each of them once. */
export const specialCharactersIn = (text: string) => [...new Set(text.match(arraySpecialCharacters))];
