/** For what is told by grounds alone: browsers then keep its colours in a high-contrast mode, too. */
export const ownColors: object = { forcedColorAdjust: 'none' };
