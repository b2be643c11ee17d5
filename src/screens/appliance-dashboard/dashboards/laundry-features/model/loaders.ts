declare module '@/app/core/Loaders' {
  interface Loaders {
    changeLabelInventoryItem: boolean;
    dosivantDecouple: boolean;
    predictLabelInventorySymbols: boolean;
    retrieveLabelInventoryItemDetails: boolean;
    retrieveLabelInventoryList: boolean;
    retrieveLabelInventoryTagList: boolean;
  }
}
