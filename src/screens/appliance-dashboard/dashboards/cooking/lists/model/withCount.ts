/** "All recipes (35)"; without any, the title alone. */
export const withCount = (title: string, count = 0) => (count > 0 ? `${title} (${count})` : title);
