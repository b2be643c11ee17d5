/*
 * Shows a program or recipe either before its start, with a start button and options, or while a
 * zone runs it, with the place, the active step and a hint on stopping. The route's command first
 * passes through `useCookingOptions`, which may change it. The result goes to `useCookingDetail`,
 * which looks up the zone and the running cooking, and to the start drawer. Whether there is a
 * `zone` decides between the two forms of the page.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { Hobs4Coil } from '@/generated/icons/hob';
import { ReachNotes } from '../../../components/ReachNotes';
import { getCoilIconBizoneFromZone, getHobProgramIcon } from '../hobIcons';
import { programTitle, zoneText } from '../hobTexts';
import { placeKeyOf, quarterOf } from '../model/Hob';
import { cooksWithProbe } from '../model/HobProgram';
import { getSumOfAllDurationPhase } from '../model/phases';
import { useSecondCookingPopUp } from '../start/useSecondCookingPopUp';
import { useStartDrawer } from '../start/useStartDrawer';
import { useHob } from '../state/useHob';
import { CookingStepsTimeline } from './CookingStepsTimeline';
import { useCookingDetail } from './useCookingDetail';
import { useCookingOptions } from './useCookingOptions';
import { ZoneList } from './ZoneList';

/**
 * The icon arrives as a component, and its name needs the capital letter for JSX to render it as
 * one. The remaining props go to the text item as they are.
 */
function Fact({ Icon, ...texts }: { Icon: ReturnType<typeof getHobProgramIcon>; title: string; description: string }) {
  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <Icon width={32} height={32} />
      <ItemCore {...texts} />
    </Box>
  );
}

/** The page of a program or recipe on a hob: before its start, or with the zone on which it's running. */
export function CookingDetailScreen() {
  const { params } = useKuvRoute<'CookingDetail'>();
  const hob = useHob();
  // From here on `program` stands for the command with the chosen options. Reading the route's
  // command further down would show or start the unchanged one.
  const { program, isChanged, buttons, drawer: optionDrawer } = useCookingOptions(params.command.sendCommandPayload);
  // The route's duration belongs to the original command, so it's summed up again after a change.
  // Without one this is false, and spreading false adds nothing, which leaves the route's value in
  // place.
  const changed = isChanged && { durationGuidedCooking: getSumOfAllDurationPhase(program.parameters) };
  const { zone, cooking, phases, duration } = useCookingDetail({ ...params, ...changed }, program);
  const { getSecondCookingPopUp } = useSecondCookingPopUp();
  const { open, drawer } = useStartDrawer({ context: { originScreen: AnalyticsScreen.PROGRAM_DETAIL } });
  // The probe counts for own recipes and for programs without a recipe: a `recipeId` with
  // `isUcreate` false gives false here, even if the command uses the probe. While a zone is
  // running, its own command is asked instead of the page's.
  const endsByProbe = (params.isUcreate || !params.recipeId) && cooksWithProbe(zone ? cooking?.command : program);
  // Before the start there is no place to show, so this is 0. For a running zone, a value of 0
  // selects the icon with four coils instead of a single quarter's.
  const quarter = zone ? quarterOf(hob, zone.zone) : 0;

  // Handed to the page only while no zone runs the program, so the start button and the options
  // disappear together once it's cooking.
  const beforeStart = {
    buttonPrimary: {
      label: translate('IH.BUTTONS.START'),
      // The drawer is opened from the pop-up's callback, so it stays closed until the pop-up lets
      // the start go on.
      onPress: () => getSecondCookingPopUp(() => open(program)),
      testID: 'start-cooking',
    },
    children: buttons.length > 0 && (
      <Box flexDirection="row" gap={8}>
        {buttons.map((button) => (
          <Box key={button.label} flex={1}>
            <Button.Action {...button} variant="secondary" isFullWidth />
          </Box>
        ))}
      </Box>
    ),
  };

  // The title prefers the running command over the page's. A duration is told as "at most" only if
  // there is one and the probe can end the cooking earlier. For the timeline, a reported phase of
  // '2' marks step 2, while '0' or a value that isn't a number marks step 1; without a cooking no
  // step is marked as active.
  return (
    <PageFrame title={programTitle(cooking?.command ?? program)} buttons={zone ? undefined : beforeStart}>
      <Box gap={16}>
        <ReachNotes macAddress={hob.macAddress} />
        <CardFrame padding={16} gap={16} borderRadiusKey="kuv_sem_border_radius_lg" testID="cooking-facts">
          {zone && (
            <Fact
              Icon={quarter ? getCoilIconBizoneFromZone(quarter) : Hobs4Coil}
              title={translate(placeKeyOf(hob, zone.zone))}
              description={zoneText(zone, cooking?.command)}
            />
          )}
          <Fact
            Icon={getHobProgramIcon(program.programName)}
            title={translate('IH.DETAIL.DURATION')}
            description={
              duration && endsByProbe
                ? translate('IH.DETAIL.AT_MOST', { time: duration })
                : (duration ?? translate('IH.COMMON.DURATION_NOT_SET'))
            }
          />
        </CardFrame>
        {phases.length > 0 && (
          <PageSection title={translate('IH.DETAIL.STEPS')}>
            <CookingStepsTimeline phases={phases} activePhase={cooking && (Number(cooking.status.prPhase) || 1)} />
          </PageSection>
        )}
        {cooking && <InfoBox.Standalone description={translate('IH.TOAST_PROGRAMS.STOP_AT_HOB')} />}
        <ZoneList command={program} />
      </Box>
      {optionDrawer}
      {drawer}
    </PageFrame>
  );
}
