/*
 * Sums up a unit's holiday on a card that leads to the holiday page. The holiday and the present
 * time give a stage, which selects the subtitle, the text, the link and the highlight. Until a
 * holiday is known, the card shows a placeholder while loading, or else a message with a link to
 * try again. A known holiday is shown whatever the status of the latest request.
 */
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { Typography } from '@/_shared/design-system/components/Typography';
import { momentText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { useToday } from '@/app/core/useToday';
import { DetailCard } from '../../components/DetailCard';
import { holidayStage } from '../model/holidayRules';
import { useHoliday } from './useHoliday';

/**
 * The keys are the results of `holidayStage`, so a new stage there needs an entry here.
 */
const texts = {
  none: { subtitle: 'GLOBALS.GENERAL.OFF', text: 'AC.HOLIDAY_MODE.SUBTITLE', link: 'AC.HOLIDAY_MODE.PLAN' },
  planned: { subtitle: 'AC.HOLIDAY_MODE.PLANNED', text: 'AC.HOLIDAY_MODE.RESTS_FROM', link: 'AC.PROGRAM_CARD.CHANGE' },
  running: { subtitle: 'GLOBALS.GENERAL.ON', text: 'AC.HOLIDAY_MODE.RESTS_UNTIL', link: 'AC.PROGRAM_CARD.CHANGE' },
};

export function HolidayCard({ macAddress }: { macAddress: string }) {
  const { holiday, status, retry } = useHoliday(macAddress);
  const today = useToday();
  // Called before the early returns because hooks must run in the same order on each render. The
  // empty object stands in until the holiday is loaded and gives the stage 'none'.
  const stage = useNow((now) => holidayStage(holiday ?? {}, now));
  const head = { title: translate('CLIMATE_MENU.HOLIDAY'), icon: 'icon.cross.sun', testID: 'holiday-card' } as const;

  if (!holiday && status === 'loading') return <SkeletonRow />;
  // Reached when the request failed or the phone is offline. An empty holiday doesn't end up here,
  // because an empty object is truthy; it's shown as off.
  if (!holiday) {
    return (
      <DetailCard {...head} linkLabel={translate('GLOBALS.GENERAL.TRY_AGAIN')} onDetailPress={retry}>
        <Typography variant="body_md_regular">{translate('AC.HOLIDAY_MODE.NOT_READ')}</Typography>
      </DetailCard>
    );
  }
  const { subtitle, text, link } = texts[stage];
  return (
    <DetailCard
      {...head}
      subtitle={translate(subtitle)}
      isHighlighted={stage === 'running'}
      linkLabel={translate(link)}
      onDetailPress={() => NavigationService.navigate(Screen.HolidayMode)}
    >
      <Typography variant="body_md_regular">
        {translate(text, {
          start: momentText(holiday.dateISOstart, today),
          end: momentText(holiday.dateISOend, today),
        })}
      </Typography>
    </DetailCard>
  );
}
