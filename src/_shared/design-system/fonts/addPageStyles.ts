/** On phones the fonts are bundled natively (the plugin "expo-font" in app.json), so nothing has to be registered. */
export function addPageStyles() {}
