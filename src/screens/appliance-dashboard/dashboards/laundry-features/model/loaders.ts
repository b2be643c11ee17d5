declare module '@/app/core/Loaders' {
  interface Loaders {
    predictLabelInventorySymbols: boolean;
    retrieveLabelInventoryItemDetails: boolean;
    retrieveLabelInventoryList: boolean;
    retrieveLabelInventoryTagList: boolean;
  }
}
