declare module '@/app/core/Loaders' {
  interface Loaders {
    inventoryRefrigeratorLoading: boolean;
    retrieveFoodLocatorRefLoading: boolean;
    retrieveShoppingListRef: boolean;
    retrieveSmartInventoryBarcode: boolean;
    retrieveSmartInventoryLoading: boolean;
    shoppingListRefrigeratorLoading: boolean;
  }
}
