/*
 * Shows how long the chosen drink has to chill and starts its timer. The answers of the flow are
 * looked up in the loaded options, which gives the drink and its minutes. The temperature in the
 * options then decides between the texts for the freezer and those for the fridge. Starting the
 * timer ends the question flow and opens the list of timers.
 */
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes, MixpanelWowFeatures } from '@/app/frame/analytics/model/vocabulary';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { isOnHoliday } from '../model/RefrigeratorStatus';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { drinkIcon } from './components/drinkIcons';
import { DrinkPage } from './components/DrinkPage';
import { DrinkTimerCard } from './components/DrinkTimerCard';
import { drinkTexts, suggestionOf } from './model/smartDrinkShared';
import { mayCall } from './state/mayCall';
import { useDrinkFlow } from './useDrinkFlow';
import { useDrinkOptions } from './useDrinkOptions';
import { useFirstStep } from './useFirstStep';
import { useTimers } from './useTimers';

/** Below this temperature (°C) a drink may freeze if it's left in too long. */
const FROST = -2;

/**
 * The label is a translation key, whereas the value must be finished text.
 */
const Fact = ({ icon, label, value }: { icon: AnyIcon; label: string; value: string }) => (
  <Box flexDirection="row" alignItems="center" gap={12} paddingVertical={8}>
    <IconMonochrome name={icon} color={colors.veniceBlu} />
    <Box flex={1}>
      <Typography variant="body_md_regular">{translate(label)}</Typography>
    </Box>
    <Typography variant="body_md_bold">{value}</Typography>
  </Box>
);

export function SmartDrinkSuggestedTime() {
  const { answers, place, count, origin, leave, activeApplianceId, isWidget } = useDrinkFlow();
  const { options, page } = useDrinkOptions();
  const { startTimer } = useTimers();
  const { toastMessageV2 } = useNotification();
  // Read during render, so start() uses what was true when the page was last drawn. It decides
  // below whether the user is told that the timer will be silent.
  const willCall = useAppSelector((state) => mayCall(state, { activeApplianceId, isWidget }));
  const isWarm = isOnHoliday(useRefrigeratorStatus());
  const suggestion = options && suggestionOf(options, answers);
  // Applies when the options are loaded but none fits the answers, for example because an answer
  // is absent. This hook has to stay above the early returns, as hooks must run in the same order
  // on each render.
  useFirstStep(!!options && !suggestion);
  // Covers both loading and a missing suggestion. In the second case page.status may be unset, so
  // it falls back to loading instead of showing an empty page.
  if (!options || !suggestion) return <DrinkPage onRetry={page.onRetry} status={page.status ?? 'loading'} />;

  // Separates the duration from the rest, so that drink holds only what describes the drink and
  // can be passed on to the timer and the card.
  const { minutes, ...drink } = suggestion;
  // The limit itself doesn't count: -2 °C uses the fridge texts, -3 °C the freezer texts.
  const isFreezing = options.celsius < FROST;
  // Holiday mode blocks the suggestion only for the fridge. At -18 °C the page continues as usual,
  // even if the holiday mode is on.
  if (isWarm && !isFreezing)
    return (
      <DrinkPage>
        <InfoBoxStandalone type="warning" description={translate('REF.RECIPES.HOLIDAY')} />
      </DrinkPage>
    );
  // Also the stem of the info box text at the bottom, so both keys need a variant that ends in
  // _ALERT.
  const key = `REF.SMART_DRINK_ASSISTANT.${isFreezing ? 'IN_FREEZER' : 'IN_FRIDGE'}`;

  function start() {
    // The drink goes without its minutes, which are a separate argument. The appliance and
    // isWidget are passed along, as the epic for the notice needs them later.
    startTimer(drink, minutes, { activeApplianceId, isWidget });
    mixpanelCtaInteraction({
      ctaType: MixpanelCtaTypes.TURN_ON,
      wowFeature: MixpanelWowFeatures.SMART_DRINK_ASSISTANT,
    });
    leave();
    // The origin is passed on as the route's parameters, so the list can hand it to the first step
    // again when another drink is added.
    NavigationService.navigate('SmartDrinkTimers', origin);
    // Shown after the navigation, so the message appears over the list of timers.
    if (!willCall)
      toastMessageV2(NotificationIds.COOL_ID.REF_TIMER_TOAST, { text: translate('REF.SMART_DRINK_ASSISTANT.SILENT') });
  }

  return (
    <DrinkPage
      buttons={{ buttonPrimary: { label: translate('REF.SMART_DRINK_ASSISTANT.START_TIMER'), onPress: start } }}
    >
      <StepHeading
        place={place}
        count={count}
        variant="title_lg"
        title={translate(key)}
        description={translate('REF.SMART_DRINK_ASSISTANT.FROM_ROOM')}
      />
      <DrinkTimerCard drink={drink} minutes={minutes} />
      <Box paddingHorizontal={16} paddingVertical={8} borderRadius={16} backgroundColor={colors.solidWhite}>
        <Fact
          icon={drinkIcon(drink.container)}
          label="REF.SMART_DRINK_ASSISTANT.CONTAINER"
          value={drinkTexts.container(drink.container)}
        />
        <Fact
          icon="icon.cross.temperature"
          label="REF.SMART_DRINK_ASSISTANT.SERVED_AT"
          value={drinkTexts.temperature(drink.temperature)}
        />
        <Fact
          icon={isFreezing ? 'icon.cool.freezer' : 'icon.cool.fridge'}
          label="REF.SMART_DRINK_ASSISTANT.CHILLED_AT"
          value={drinkTexts.temperature(options.celsius)}
        />
      </Box>
      <InfoBoxStandalone type={isFreezing ? 'warning' : 'suggestion'} description={translate(`${key}_ALERT`)} />
    </DrinkPage>
  );
}
