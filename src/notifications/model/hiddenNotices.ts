import type { Appliance } from '@/appliances/model/Appliance';
import { getAllErrorCodes } from '@/appliances/model/applianceErrors';
import type { Notice } from './Notice';
import { NoticeType } from './NoticeType';

type Kind = Pick<Notice, 'type' | 'macAddress'>;

/** The key of this kind of notice among the hidden popups. Of faults only the reported ones are hidden, not the next. */
export const hiddenNameOf = ({ type, macAddress = '' }: Kind, appliance?: Pick<Appliance, 'lastShadow'>) =>
  `notice.${type}.${macAddress}${type === NoticeType.ERROR ? `|${getAllErrorCodes(appliance).join()}` : ''}`;

/** The kinds of notices of appliances that the person has hidden, with their keys. */
export const hiddenNotices = (hiddenPopups: Readonly<Record<string, boolean>>) =>
  Object.keys(hiddenPopups).flatMap((name) => {
    const [, type, macAddress] = /^notice\.([^.]+)\.([^|]+)/.exec(name) ?? [];
    return type && macAddress ? [{ name, type, macAddress }] : [];
  });
