/**
 * Merges the food dashboards' loading flags into the app's `Loaders` interface; these are types
 * only and set nothing at run time.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    inventoryRefrigeratorLoading: boolean;
    processingListItems: boolean;
    retrieveFoodLocatorCategoriesLoading: boolean;
    retrieveFoodLocatorRefLoading: boolean;
    retrieveShoppingListRef: boolean;
    retrieveSmartInventoryBarcode: boolean;
    retrieveSmartInventoryLoading: boolean;
    shoppingListRefrigeratorLoading: boolean;
  }
}
