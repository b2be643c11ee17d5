import type { Notice } from './Notice';

type Kind = Pick<Notice, 'type' | 'macAddress'>;

/** The key of this kind of notice among the hidden popups. */
export const hiddenNameOf = ({ type, macAddress = '' }: Kind) => `notice.${type}.${macAddress}`;

/** The kinds of notices of appliances that the person has hidden, with their keys. */
export const hiddenNotices = (hiddenPopups: Readonly<Record<string, boolean>>) =>
  Object.keys(hiddenPopups).flatMap((name) => {
    const [, type, macAddress] = /^notice\.([^.]+)\.(.+)$/.exec(name) ?? [];
    return type && macAddress ? [{ name, type, macAddress }] : [];
  });
