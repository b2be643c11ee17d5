/*
 * Suggests a drying program in two steps: the drum's level is set on the camera page, then
 * questions about fabric, dryness and spin speed follow. The outer component keeps the level and
 * hands it down as a percentage, which is combined with the start program to get the nominal load.
 * The photo's content isn't used here; taking one just confirms the level, as the link below the
 * camera does. The advice returns through `appliancesSlice`, where an object without `prName`
 * stands for none.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Item } from '@/_shared/design-system/components/items/Item';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { TdDryingLevels } from '@/appliances/model/snapAndDryQuery';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { TdFabric } from '../../laundry/model/vocabulary';
import { PhotoScreen } from '../PhotoScreen';
import { choicesOf } from './components/choices';
import { SuggestedProgram } from './components/SuggestedProgram';
import { SuggestionFlow } from './components/SuggestionFlow';
import type { Answers, LoadQuestion } from './model/Answers';
import { dryLoadOf } from './model/dryLoadOf';
import { startOf } from './components/startOf';
import { useAsking } from './useAsking';
import { useSuggestion } from './useSuggestion';

const { actions, selectors } = appliancesSlice;

/** The drying service's values for each choice. */
const fabrics: Record<string, string | undefined> = TdFabric;
/**
 * The keys are the ids of the dryness choices. `Object.keys` lists such integer keys in ascending
 * order, so the choices are passed on as '1' to '4'; the answer '3' is sent as
 * `TdDryingLevels.CUPBOARD`.
 */
const levels: Record<string, string | undefined> = {
  1: TdDryingLevels.IRON,
  2: TdDryingLevels.NO_IRON,
  3: TdDryingLevels.CUPBOARD,
  4: TdDryingLevels.EXTRA,
};

/**
 * A function and not a constant, so the texts are translated at each render instead of once when
 * the module is loaded.
 */
const questions = (): LoadQuestion[] => [
  {
    id: 'fabric',
    title: translate('SUGGESTION.ASK.MAIN_FABRIC'),
    layout: 'tiles',
    choices: choicesOf('FABRIC', ['COTTON', 'MIXED', 'SYNTHETIC', 'DELICATE', 'WOOL']),
  },
  {
    id: 'dryLevel',
    title: translate('SUGGESTION.ASK.DRYNESS'),
    choices: choicesOf('DRYNESS', Object.keys(levels)),
  },
  {
    id: 'spinSpeed',
    title: translate('SUGGESTION.ASK.SPIN'),
    initial: '1200',
    choices: choicesOf('SPIN', ['800', '1200', '1400']),
  },
];

/**
 * Mounted once the level is settled, so `percentage` stays the same while the questions are
 * answered.
 */
function Questions({ percentage }: { percentage: number }) {
  const nominalLoad = useAppSelector((state) => dryLoadOf(getStartProgram(state), percentage));
  const advice = useAppSelector(selectors.getSnapAndDryProgram);
  const [chosen, setChosen] = useState<string>();
  // The advice is an object even when it's empty, so its own truthiness says nothing; `prName`
  // tells whether a program has arrived.
  const { ask, status } = useAsking('suggestion', !!advice.prName);
  const suggestion = useSuggestion('laundry', advice.prName ? advice : undefined);

  // Fabric and dryness are translated to the service's values, while the spin speed is sent as the
  // chosen text, such as '1200'. Storing an empty object first removes the earlier `prName`, which
  // would otherwise count as the new answer.
  function askForProgram({ fabric = '', dryLevel = '', spinSpeed }: Partial<Answers>) {
    // Keeps the choice's own id, such as 'WOOL', for the display, as the request only holds the
    // translated value.
    setChosen(fabric);
    ask(
      actions.storeSnapAndDryProgram({}),
      actions.retrieveSnapAndDryProgram({
        fabric: fabrics[fabric],
        dryingLevel: levels[dryLevel],
        nominalLoad,
        spinSpeed,
      }),
    );
  }

  return (
    <SuggestionFlow
      title={translate('LAUNDRY_MENU.SNAP_AND_DRY')}
      questions={questions()}
      onAsk={askForProgram}
      status={status}
      finish={startOf(suggestion)}
    >
      <SuggestedProgram
        suggestion={suggestion}
        tip={advice.tip}
        shown={{ isSnapAndDry: true, fabric: chosen, data: { loadCapacity: nominalLoad?.toString() } }}
      />
      {!!suggestion.program && !!advice.duration && (
        <InfoBoxStandalone
          iconMonochromeName="icon.cross.time"
          description={translate('SUGGESTION.DRY_AFTER', { duration: hoursAndMinutes(advice.duration) })}
        />
      )}
    </SuggestionFlow>
  );
}

/** Suggests a drying program by how full the drum is, which is set on a picture of it, and by three questions. */
export function SnapAndDryScreen() {
  const dispatch = useAppDispatch();
  // Both the guide over the camera and the stepper set this value. The stepper moves it by 5
  // between 0 and 100, so from 50 it goes to 45 or 55.
  const [percentage, setPercentage] = useState(50);
  // Set by a photo or by the link, and never set back here: changing the level afterwards takes a
  // fresh mount of the screen.
  const [isMeasured, setIsMeasured] = useState(false);
  // `void` keeps the result of `dispatch` from being returned, because React takes an effect's
  // return value as its cleanup function.
  useEffect(() => void dispatch(configSlice.actions.retrieveSnapAndDryConfig()), [dispatch]);

  if (isMeasured) return <Questions percentage={percentage} />;
  return (
    <PhotoScreen
      title={translate('LAUNDRY_MENU.SNAP_AND_DRY')}
      guide={{
        overlayType: 'SNAP_AND_DRY',
        centeredMessage: translate('SUGGESTION.PULL_THE_LEVEL'),
        isActiveSnapAndDry: true,
        percentage,
        setPercentage,
      }}
      origin={{ isSnapAndDry: true }}
      onPhoto={() => setIsMeasured(true)}
      foot={<LinkButton label={translate('SUGGESTION.WITHOUT_PHOTO')} onPress={() => setIsMeasured(true)} />}
    >
      <Box paddingHorizontal={16}>
        <Item.Stepper
          title={translate('KUV_UI.CAMERA.DRUM_LEVEL')}
          value={percentage}
          min={0}
          max={100}
          step={5}
          unit="%"
          onChange={setPercentage}
        />
      </Box>
    </PhotoScreen>
  );
}
