import { translate } from '@/app/core/translate';

type Part = number | string | undefined;

/** How long something still takes, such as "1h:20m". Parts that are 0 or missing are left out. */
export function getFormattedTimeLeft(h?: Part, m?: Part, s?: Part): string {
  const hours = Number(h) ? `${translate('GLOBALS.TIME_ABBREVIATIONS.HOURS', { h })}:` : '';
  const minutes = Number(m) ? translate('GLOBALS.TIME_ABBREVIATIONS.MINUTES', { m }) : '';
  const seconds = Number(s) ? `:${translate('GLOBALS.TIME_ABBREVIATIONS.SECONDS', { s })}` : '';
  return hours + minutes + seconds;
}
