/** Phones carry the fonts inside the app (the plugin "expo-font" in app.json), so nothing has to be registered. */
export function addPageStyles() {}
