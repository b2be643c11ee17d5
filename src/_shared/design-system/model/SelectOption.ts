import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';

export interface SelectOption {
  id: string;
  label: string;
  description?: string;
  leftIcon?: IconMonochromeName;
  disabled?: boolean;
}
