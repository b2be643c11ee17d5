/*
 * Picks the drawer for a field: wheels for a weight, otherwise a date. Values enter and leave as
 * strings, with '' for none, so the weight is converted both ways.
 */
import { useState } from 'react';
import { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { PetField } from './model/PetField';
import { WeightDrawer } from './WeightDrawer';

interface PetFieldDrawerProps {
  field: PetField;
  value: string;
  isVisible: boolean;
  onConfirm: (value: string) => void;
  onClose: () => void;
}

const LONGEST_LIFE = 50;

/** Sets or clears a value that isn't typed. Starts with the current value. */
export function PetFieldDrawer({ field, value, onConfirm, isVisible, onClose }: PetFieldDrawerProps) {
  // Kept from the first render, so the limits don't move if midnight passes while the drawer is
  // mounted.
  const [today] = useState(() => isoDay(new Date()));
  const remove = () => {
    onClose();
    onConfirm('');
  };
  const drawer = {
    isVisible,
    onClose,
    title: translate(field.title),
    secondaryButton: value ? { label: translate('PET.EDIT_PET.REMOVE'), onPress: remove, testID: 'remove' } : undefined,
  };
  if (field.kind === 'weight') {
    const confirm = (grams: number) => onConfirm(String(grams));
    // Number('') is 0 and becomes undefined, which lets WeightDrawer choose its own start.
    return <WeightDrawer {...drawer} value={Number(value) || undefined} onConfirm={confirm} />;
  }
  // If today is 2025-03-10, the earliest day is 1975-01-01.
  const earliest = `${Number(today.slice(0, 4)) - LONGEST_LIFE}-01-01`;
  return <DateDrawer {...drawer} value={value || today} earliest={earliest} latest={today} onConfirm={onConfirm} />;
}
