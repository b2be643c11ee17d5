/**
 * Merges five boolean flags into the shared `Loaders` interface by module augmentation.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    dosivantDecouple: boolean;
    predictLabelInventorySymbols: boolean;
    retrieveLabelInventoryItemDetails: boolean;
    retrieveLabelInventoryList: boolean;
    retrieveLabelInventoryTagList: boolean;
  }
}
