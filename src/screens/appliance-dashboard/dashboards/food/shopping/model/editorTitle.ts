/** The text key of the food item editor's title. `slItem` counts even if it's null. */
export function editorTitle({ slItem, editItem }: { slItem?: unknown; editItem?: unknown }) {
  if (slItem !== undefined) return 'REF.SHOPPING_LIST.ITEM';
  return editItem ? 'REF.GENERAL.EDIT_ITEM' : 'REF.GENERAL.ADD_ITEM';
}
