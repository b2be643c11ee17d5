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

/** Sets what isn't typed. It begins with what is known. */
export function PetFieldDrawer({ field, value, onConfirm, ...drawer }: PetFieldDrawerProps) {
  const [today] = useState(() => isoDay(new Date()));
  const title = translate(field.title);
  if (field.kind === 'weight') {
    const confirm = (grams: number) => onConfirm(String(grams));
    return <WeightDrawer {...drawer} title={title} value={Number(value) || undefined} onConfirm={confirm} />;
  }
  const earliest = `${Number(today.slice(0, 4)) - LONGEST_LIFE}-01-01`;
  return (
    <DateDrawer
      {...drawer}
      title={title}
      value={value || today}
      earliest={earliest}
      latest={today}
      onConfirm={onConfirm}
    />
  );
}
