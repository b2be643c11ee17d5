import { ListDraggable } from './ListDraggable';
import { ListItem } from './ListItem';
import { ListNotification } from './ListNotification';
import { ListProgram } from './ListProgram';
import { ListSelect } from './ListSelect';
import { ListStep } from './ListStep';

/** The containers for rows. */
export const List = {
  Item: ListItem,
  Select: ListSelect,
  Step: ListStep,
  Program: ListProgram,
  Notification: ListNotification,
  Draggable: ListDraggable,
};
