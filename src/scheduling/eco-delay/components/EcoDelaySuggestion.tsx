/*
 * Suggests a start for the program in the cheap hours and lets the user schedule or change it. The
 * week's hours are cut down to today and tomorrow, turned into cheap hours, and matched against
 * the runs that the program's timing gives. The outcome steers the page: with a run it shows the
 * times and the button to schedule them, without one a remark and a button for choosing a time.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { CheapHoursNote } from '../../delayed-start/components/CheapHoursNote';
import { ProgramHeading } from '../../delayed-start/components/ProgramHeading';
import { StartRemark } from '../../delayed-start/components/StartRemark';
import { RunTimes } from '../../delayed-start/components/RunTimes';
import { cheapestRun, ecoHours } from '../../delayed-start/model/cheapHours';
import type { ProgramToDelay } from '../../delayed-start/model/ProgramToDelay';
import type { ScheduleParams } from '../../delayed-start/model/routes';
import { runsOf } from '../../delayed-start/model/timing';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useScheduleButton } from '../../delayed-start/useScheduleButton';
import { summaryRows } from '../model/summaryRows';
import { demoHours, usableHours, type WeekHours } from '../model/weekHours';

interface Props {
  toDelay: ProgramToDelay;
  params: ScheduleParams;
  /**
   * If undefined, usableHours gives two empty lists.
   */
  hours: WeekHours | undefined;
}

export function EcoDelaySuggestion({ toDelay, params, hours }: Props) {
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const efficiencies = useAppSelector(appliancesSlice.selectors.getEnergyEfficiencyDW);
  const button = useScheduleButton(toDelay, params);
  // One value feeds all the calculations below, so that the weekday, the cheap hours and the runs
  // refer to the same moment.
  const now = usePresentMinute();
  // In the demo the saved hours are ignored, and hour 19 counts on each day. Otherwise two
  // weekdays are taken from the week: with today at index 6, tomorrow is (6 + 1) % 7 = 0, the
  // first day again.
  const usable = usableHours(isDemo ? demoHours : hours, now);
  const cheap = ecoHours(usable.todaySchedule, usable.tomorrowSchedule, now);
  // There may be no such run, so each use below checks for it first.
  const run = cheapestRun(runsOf(toDelay.timing, now), cheap);

  // Serves the edit link, and the primary button when there is no run. The two day lists are
  // spread after the params and so win over fields of the same name. Outside the demo
  // ecoDelayStart is set; in the demo the key is missing altogether, because spreading false adds
  // nothing. Without a run suggestedValue is undefined, and no date is built.
  const edit = () =>
    NavigationService.navigate('ScheduleCycle', {
      ...params,
      ...usable,
      ...(!isDemo && { ecoDelayStart: true }),
      suggestedValue: run && new Date(run.start).toISOString(),
    });

  return (
    <PageFrame
      title={translate('DW.PROGRAM_SCHEDULE.ECO_DELAY_START')}
      buttons={{
        buttonPrimary: run
          ? button({ run, reason: 'ecoDelay' })
          : { label: translate('DW.DETAIL_SCHEDULE.CHOOSE_TIME'), onPress: edit },
      }}
    >
      <Box gap={16}>
        <ProgramHeading {...toDelay} />
        <Panel>
          <Box flexDirection="row" alignItems="center" justifyContent="space-between">
            <Typography variant="body_md_bold" headingLevel={3}>
              {translate('DW.DETAIL_SCHEDULE.SUGGESTED')}
            </Typography>
            <Button.Link label={translate('GLOBALS.GENERAL.EDIT')} onPress={edit} />
          </Box>
          {run && <RunTimes start={run.start} end={run.end} />}
          {run && <CheapHoursNote cheap={cheap} run={run} />}
          {!run && <StartRemark icon="icon.cross.info" text={translate('DW.DETAIL_SCHEDULE.NO_SUGGESTION')} />}
        </Panel>
        <List.Item>
          {summaryRows(toDelay, efficiencies).map(({ title, text }) => (
            <Item.Inline key={title} title={title} feedback={text} />
          ))}
        </List.Item>
      </Box>
    </PageFrame>
  );
}
