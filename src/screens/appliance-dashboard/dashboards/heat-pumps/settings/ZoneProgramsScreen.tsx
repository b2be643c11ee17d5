/*
 * Shows the programs for the whole heat pump, either as a list with their current state or as the
 * settings page of one of them. Both exported screens look up the page in the same table by the
 * route's selectedZone. Pressing a row of the list opens ZoneProgramSettings with that row's
 * program.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { dayText, timeText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import { HolidayMode } from '@/generated/icons/heatPump';
import { EcoPage } from './EcoPage';
import { HolidayPage } from './HolidayPage';
import type { ZoneProgram } from './model/routes';
import { useEcoMode, useHolidayMode } from './useReported';

/**
 * The Record type demands a page for each ZoneProgram, so a new program without one doesn't
 * compile.
 */
const pages: Readonly<Record<ZoneProgram, () => React.ReactNode>> = { eco: EcoPage, holiday: HolidayPage };

/** The settings of a program that controls the whole heat pump for some time. */
export function ZoneProgramSettingsScreen() {
  const { selectedZone } = useKuvRoute<'ZoneProgramSettings'>().params;
  // The type allows only the two programs, but a different string at run time still gets a page,
  // that of eco mode.
  const Page = pages[selectedZone] ?? EcoPage;
  return <Page />;
}

export function ZoneProgramsScreen() {
  const { selectedZone } = useKuvRoute<'ZonePrograms'>().params;
  // Without a program, or with an unknown one, this is undefined and the list appears, unlike the
  // fallback above.
  const Page = selectedZone && pages[selectedZone];
  return Page ? <Page /> : <Programs />;
}

/**
 * A component of its own, so that its hooks run only while the list is shown.
 */
function Programs() {
  const eco = useEcoMode();
  const today = useToday();
  const holiday = useHolidayMode();
  // A span is false while its program is off, and the row then says so; otherwise its two texts
  // are joined with a dash. The const assertion keeps 'eco' and 'holiday' as literal types, which
  // the route's parameter needs.
  const rows = [
    {
      program: 'eco',
      title: 'ATW.ECO_MODE.NAME',
      icon: 'icon.cross.eco',
      span: eco.ecoMode === '1' && [eco.startTimeEcoMode, eco.endTimeEcoMode].map((time) => timeText(time)),
    },
    {
      program: 'holiday',
      title: 'ATW.HOLIDAY_MODE.NAME',
      icon: HolidayMode,
      span:
        holiday.holidayMode === '1' &&
        [holiday.startTimeHolidayMode, holiday.endTimeHolidayMode].map((day) => dayText(day, today)),
    },
  ] as const;
  return (
    <PageFrame title={translate('ATW.ZONE_PROGRAMS.TITLE')} subtitle={translate('ATW.ZONE_PROGRAMS.SUBTITLE')}>
      <PagePicture name="heat-pump-programs" />
      <List.Item>
        {rows.map(({ program, title, icon, span }) => (
          <Item.Semantic
            key={program}
            title={translate(title)}
            description={span ? span.join(' – ') : translate('GLOBALS.GENERAL.OFF')}
            leadingIcon={{ iconMonochromeName: icon }}
            interactionType="navigation"
            onPress={() => NavigationService.navigate('ZoneProgramSettings', { selectedZone: program })}
            testID={`program-${program}`}
          />
        ))}
      </List.Item>
    </PageFrame>
  );
}
