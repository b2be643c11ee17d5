interface Writing {
  /** "m" stands for minutes. */
  unit?: string;
  /** The thousands separator. */
  separateBy?: string;
  /** The names of the steps; the values are then their indexes. */
  customTitles?: readonly string[];
}

/** "0h 45m", "1h 05m". */
const writtenDuration = (minutes: number) =>
  `${Math.floor(minutes / 60)}h ${String(Math.round(minutes % 60)).padStart(2, '0')}m`;

/** Formats a value: "1500 W", "2,5 kg". */
export function writtenValue(value: number, { unit = '', separateBy = '', customTitles = [] }: Writing): string {
  if (customTitles.length > 0) return customTitles[value] ?? '';
  if (unit === 'm') return writtenDuration(value);
  const [whole = '', fraction] = String(Number(value.toFixed(3))).split('.');
  const thousands = whole.replace(/\B(?=(\d{3})+$)/g, separateBy);
  return `${fraction ? `${thousands},${fraction}` : thousands}${unit}`;
}

interface Selection extends Writing {
  /** Shown instead of the range when all steps are selected. */
  allStepsText?: string;
  isRightToLeft?: boolean;
}

/** What is chosen, as one text. */
export function selectionText(low: number, high: number, selection: Selection): string {
  const { customTitles = [], allStepsText, isRightToLeft = false } = selection;
  const texts = [writtenValue(low, selection), writtenValue(high, selection)];
  if (allStepsText && customTitles.length > 0 && low === 0 && high === customTitles.length - 1) return allStepsText;
  if (texts[0] === texts[1]) return texts[1]!;
  return (isRightToLeft ? texts.toReversed() : texts).join(' - ');
}
