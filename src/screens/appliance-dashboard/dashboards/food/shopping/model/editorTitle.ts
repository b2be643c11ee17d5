/** The text key of the food item editor's title. `slItem` counts even if it's null. */
export const editorTitle = ({ slItem }: { slItem?: unknown }) =>
  slItem === undefined ? 'REF.GENERAL.ADD_ITEM' : 'REF.SHOPPING_LIST.ITEM';
