/** The key of the food item editor's title. An `slItem` of null counts as one. */
export function editorTitle({ slItem, editItem }: { slItem?: unknown; editItem?: unknown }) {
  if (slItem !== undefined) return 'REF.SHOPPING_LIST.ITEM';
  return editItem ? 'REF.GENERAL.EDIT_ITEM' : 'REF.GENERAL.ADD_ITEM';
}
