import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { PictureSource } from '@/_shared/design-system/components/layout/Picture';

/** A recipe, hint or tutorial as the lists hold it. Its texts may be keys. */
export interface ImageCardItem {
  id?: string;
  title?: string;
  description?: string;
  itemDescription?: string;
  image?: string;
  imagePath?: string;
  applianceType?: string;
  isNew?: boolean;
  hasNewItems?: boolean;
}

export interface ImageCardProps<Item extends ImageCardItem = ImageCardItem> {
  item: Item;
  onPress?: () => void;
  /** The action at the bottom. Without it the bottom is part of the card's button. */
  onItemPress?: (item: Item) => void;
  hideBottomButtons?: boolean;
  /** The key of the action's text. */
  bottomButtonString?: string;
  fullWidth?: boolean;
  computedWidth?: number;
  /** It fills the page of its carousel. */
  isCarouselItem?: boolean;
  imageHeight?: number;
  /** Darkens the picture towards its foot. */
  imageGradient?: boolean;
  /** For a card without a picture. */
  placeholder?: PictureSource;
  withShadow?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  textWrapperStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleNumberLines?: number;
  descriptionNumberLines?: number;
  /** By default the value of the item. */
  isNew?: boolean;
  showBadgeNew?: boolean;
  loading?: boolean;
  /** It was found from a picture of ingredients: the card says how many of them are at hand. */
  fromSaC?: boolean;
  totalIngredients?: number;
  nIngredients?: number;
}
