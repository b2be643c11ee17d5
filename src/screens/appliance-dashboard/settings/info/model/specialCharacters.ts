/** Characters that a name can't contain. Don't use `test`: with the global flag it keeps its `lastIndex`. */
export const arraySpecialCharacters = /[!@#$%^&*(),.?":{}|<>£/=+]/g;

/** Each of them once. */
export const specialCharactersIn = (text: string) => [...new Set(text.match(arraySpecialCharacters))];
