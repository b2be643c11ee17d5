import { plain } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';

export const POSITION_NAME_LENGTH = 20;

export const tradCustomPositionName = (type: string, customName: string) =>
  type === 'default' ? translate(customName) : customName;

export const nameOfPosition = ({ type, customName }: SmartInventoryPosition) =>
  tradCustomPositionName(type, customName);

/** Position names have to be unique, as there is nothing else to distinguish them by. */
export const isNameTaken = (name: string, positions: readonly SmartInventoryPosition[]) =>
  positions.some((position) => plain(nameOfPosition(position)) === plain(name));
