export const isValueInputValid = /[@#$%^*()":{}|<>£=]/g;

/** All characters in the text that the cloud doesn't accept in a name, duplicates included. */
export const showErrorSpecialCharacters = (text: string | undefined): string[] | undefined =>
  text?.match(isValueInputValid) ?? undefined;

/** A program's title may hold such characters: "Cotton (eco)". */
export const proposedName = (title: string) => title.replace(isValueInputValid, '').trim();
