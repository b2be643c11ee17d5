import { translate } from '@/app/core/translate';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { plain } from '../../model/arrangeItems';

export const POSITION_NAME_LENGTH = 20;

export const tradCustomPositionName = (type: string, customName: string) =>
  type === 'default' ? translate(customName) : customName;

export const nameOfPosition = ({ type, customName }: SmartInventoryPosition) =>
  tradCustomPositionName(type, customName);

/** Two positions of one name couldn't be told apart anywhere. */
export const isNameTaken = (name: string, positions: readonly SmartInventoryPosition[]) =>
  positions.some((position) => plain(nameOfPosition(position)) === plain(name));
