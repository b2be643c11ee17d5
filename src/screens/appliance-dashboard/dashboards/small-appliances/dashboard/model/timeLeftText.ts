import { timePart } from '@/app/core/durations';
import { translate } from '@/app/core/translate';

/** "1m 1s left". Hours are dropped, as no blender runs that long. */
export function timeLeftText(seconds: number) {
  if (seconds <= 0) return '';
  const minutes = Math.floor((seconds % 3600) / 60);
  return `${minutes > 0 ? `${timePart(minutes, 'm')} ` : ''}${timePart(seconds % 60, 's')} ${translate('IH.COMMON.LEFT')}`;
}
