/** "All recipes (35)", or only the title if the count is 0. */
export const withCount = (title: string, count = 0) => (count > 0 ? `${title} (${count})` : title);
