/*
 * Turns an untyped message into a `Notice`. Without a record that has a text as `type`,
 * `readNotice` returns undefined; another field that fails its check is just left out, so one bad
 * value doesn't cost the whole notice. Values first pass through `forms`, where some are
 * converted, and then through `checks`, whose keys decide which fields get through at all.
 */
import { isRecord } from '@/services/model/shape';
import { UiType, type Notice } from './Notice';
import type { NotificationAction } from './NotificationAction';

const isText = (value: unknown) => typeof value === 'string';
const toText = (value: unknown) => (typeof value === 'number' ? String(value) : value);
/**
 * Blank texts stay as they are, because `Number('')` is 0 and would pass as a real value. '12'
 * becomes 12, and 'abc' becomes NaN, which both number checks refuse.
 */
const toNumber = (value: unknown) => (typeof value === 'string' && value.trim() ? Number(value) : value);

/** Fields that services write as text or as number. */
const forms: Readonly<Record<string, ((value: unknown) => unknown) | undefined>> = {
  id: toText,
  historyId: toText,
  recipeId: toText,
  timerStep: toNumber,
  kWh: toNumber,
};

const isTextOrMissing = (value: unknown) => value === undefined || isText(value);
export const isAction = (value: unknown): value is NotificationAction => isRecord(value) && isText(value.type);

/**
 * `Record` makes the type checker ask for an entry here whenever `Notice` gains a field.
 */
const checks: Record<Exclude<keyof Notice, 'type'>, (value: unknown) => boolean> = {
  uiType: (value) => value === UiType.POPUP || value === UiType.IMMERSIVE_POPUP,
  id: isText,
  macAddress: isText,
  unit: (value) => value === 'WM' || value === 'TD',
  series: isText,
  cluster: isText,
  deletable: (value) => typeof value === 'boolean',
  userInfo: (value) => isRecord(value) && [value.applianceNickname, value.personName].every(isTextOrMissing),
  title: isText,
  titleKey: isText,
  message: isText,
  confirmLabel: isText,
  cancelLabel: isText,
  checkboxLabel: isText,
  confirmAction: isAction,
  cancelAction: isAction,
  checkboxAction: isAction,
  historyId: isText,
  historyTitle: isText,
  recipeId: isText,
  timerStep: Number.isInteger,
  kWh: Number.isFinite,
};

/** The fields of a notice that have a valid type. */
export const soundFields = (fields: object): Partial<Notice> =>
  Object.fromEntries(
    Object.entries(checks).flatMap(([name, isSound]) => {
      const given: unknown = Reflect.get(fields, name);
      // A field without a converter has no result here and keeps its given value.
      const value = forms[name]?.(given) ?? given;
      return isSound(value) ? [[name, value]] : [];
    }),
  );

/** The notice in a message of the broker or in a push message; undefined when there is none. */
export const readNotice = (value: unknown): Notice | undefined =>
  isRecord(value) && typeof value.type === 'string' ? { ...soundFields(value), type: value.type } : undefined;
