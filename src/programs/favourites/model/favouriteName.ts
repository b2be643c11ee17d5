export const isValueInputValid = /[@#$%^*()":{}|<>£=]/g;

/** The characters of a text that the cloud doesn't take in a name, each time they occur. */
export const showErrorSpecialCharacters = (text: string | undefined): string[] | undefined =>
  text?.match(isValueInputValid) ?? undefined;

export const showErrorSpecialCharactersBool = (text: string | undefined) => !!showErrorSpecialCharacters(text);

/** A program's title may hold such characters: "Cotton (eco)". */
export const proposedName = (title: string) => title.replace(isValueInputValid, '').trim();
