import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';

/** What a wheel picker picks. */
export type WheelPickerType = 'date' | 'time' | 'duration' | 'single';

export interface WheelPickerProps {
  type: WheelPickerType;
  /** With 3, a duration has seconds. */
  numColumn?: 2 | 3;
  initialData?: {
    initialHour?: number;
    initialMinute?: number;
    initialSelectedDate?: string;
    initialSingle?: number;
  };
  /** The callbacks: called with the initial value at once, and after every change. */
  setValue: {
    /** Midnight in UTC, as ISO 8601. */
    setDate?: (date: string) => void;
    /** "HH:mm", whatever clock is shown. */
    setTime?: (time: string) => void;
    /** "1h:30m". */
    setDuration?: (duration: string) => void;
    setSingle?: (value: number) => void;
  };
  options?: {
    use12Format?: boolean;
    /** The step between two minutes or two numbers. */
    step?: number;
    onlyAvailableDates?: boolean;
    /** The numbers to choose from, instead of a range. */
    enumValues?: readonly number[];
  };
  minValue?: { minYear?: number; minHour?: number; minSingle?: number };
  maxValue?: { maxYear?: number; maxHour?: number; maxSingle?: number; latestDate?: string };
  /** The field under the wheels, in which the value can be typed too. */
  textField?: {
    label?: string;
    /** A date that is shown in place of the wheels' own. */
    defaultText?: string;
    initialState?: 'typing' | 'error';
    /** Receives what is typed, as it is typed. */
    onChange?: (text: string) => void;
  };
  icon?: { name: IconMonochromeName; color?: string };
}
