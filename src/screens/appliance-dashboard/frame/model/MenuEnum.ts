/** The names of tabs that aren't routes. */
export const MenuEnum = { MORE: 'MORE', ACTION_BUTTON: 'ACTION_BUTTON', RECIPES: 'RECIPES' } as const;
export type MenuEnum = keyof typeof MenuEnum;

export const isMenuEnum = (name: string): name is MenuEnum => Object.hasOwn(MenuEnum, name);
