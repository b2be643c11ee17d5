import { colors } from '@/_shared/design-system/model/legacyColors';
import { statusDotsStyle } from '@/_shared/design-system/model/legacyTheme';
import { isInverter } from '../../model/ApplianceType';
import type { ApplianceType } from '../../model/ApplianceType';

/** Where the colour is drawn. */
export const ActivityUseCase = { applianceDetail: 'applianceDetail', modalDot: 'modalDot' } as const;
export type ActivityUseCase = keyof typeof ActivityUseCase;

/** What the colour follows from. */
export interface StatusItem {
  /** Contains "PET" for the pets' entry. */
  name?: string;
  applianceTypeName?: ApplianceType | string;
  /** Whether the appliance reports its connection at all. */
  hasOnOffStatus?: boolean;
  online?: boolean;
  isInError?: boolean;
  /** Remote control is on. */
  RCOn?: boolean;
}

const palette = {
  applianceDetail: {
    offline: colors.solidWhite,
    RCOff: colors.silverChalice,
    error: colors.red,
    online: colors.madang,
  },
  modalDot: {
    offline: statusDotsStyle.offline.backgroundColor,
    RCOff: statusDotsStyle.RCOff.backgroundColor,
    error: statusDotsStyle.error.backgroundColor,
    online: statusDotsStyle.RCOn.backgroundColor,
  },
} as const;

interface Drawn {
  item?: StatusItem;
  type: ActivityUseCase;
  /** The appliance has recently sent a message. */
  isUpdate?: boolean;
  isDemoMode?: boolean;
}

function stateOf({ item, isUpdate, isDemoMode }: Drawn): keyof (typeof palette)['modalDot'] {
  if (isDemoMode) return 'online';
  if (isInverter(item?.applianceTypeName)) return isUpdate ? 'online' : 'offline';
  if (!item?.online || item.hasOnOffStatus === false || item.name?.includes('PET')) return 'offline';
  if (item.isInError) return 'error';
  return item.RCOn === false ? 'RCOff' : 'online';
}

export const getActivityColor = (drawn: Drawn): string => palette[drawn.type][stateOf(drawn)];
