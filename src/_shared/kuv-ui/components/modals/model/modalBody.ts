/** A picture stands in the middle above the text when there is one, and a place for it. */
export const isCentralUpperImage = (first: unknown, second: unknown) => Boolean(first && second);
export const isIconOnLeft = (flag: unknown) => Boolean(flag);
export const hasChildrenAndTitle = (children: unknown, title: unknown) => Boolean(children && title);
