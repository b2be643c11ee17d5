/** What is around each page: nothing, but on iPhones. */
export const pageLayout = undefined;
