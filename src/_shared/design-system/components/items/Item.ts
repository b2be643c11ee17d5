import { ItemAction } from './ItemAction';
import { ItemAlert } from './ItemAlert';
import { ItemDraggable } from './ItemDraggable';
import { ItemGallery } from './ItemGallery';
import { ItemImage } from './ItemImage';
import { ItemInfo } from './ItemInfo';
import { ItemInline } from './ItemInline';
import { ItemNotification } from './ItemNotification';
import { ItemProgram } from './ItemProgram';
import { ItemPromo } from './ItemPromo';
import { ItemSelect } from './ItemSelect';
import { ItemSemantic } from './ItemSemantic';
import { ItemStep } from './ItemStep';
import { ItemStepper } from './ItemStepper';
import { ItemTimeSlots } from './ItemTimeSlots';

/** The rows of lists. */
export const Item = {
  Info: ItemInfo,
  Action: ItemAction,
  Alert: ItemAlert,
  Inline: ItemInline,
  Draggable: ItemDraggable,
  Gallery: ItemGallery,
  Select: ItemSelect,
  Semantic: ItemSemantic,
  Notification: ItemNotification,
  Image: ItemImage,
  Promo: ItemPromo,
  Step: ItemStep,
  Stepper: ItemStepper,
  Program: ItemProgram,
  TimeSlots: ItemTimeSlots,
};
