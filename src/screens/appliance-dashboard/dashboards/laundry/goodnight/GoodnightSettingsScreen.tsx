/*
 * Lets a person switch the night pause on or off and choose its evening and morning times. Edits
 * stay in a draft until they are saved, when they go to the configuration. Without a command in
 * the route, saving then goes back. With one, the night flag and the delay are written into that
 * command and the program is started, so this screen completes a start that was cancelled in
 * favour of the settings.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { AnalyticsScreen, MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import { withParameters } from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import { useStartProgram } from '@/programs/start/useStartProgram';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getGoodnightOptionOf } from './goodnightThunks';
import { nightOf, nightValues, settingsBody } from './model/night';

/**
 * Each name is a key of the draft's times, and it also ties a row to its drawer. A row and its
 * drawer must therefore use the same one.
 */
const timeRows = [
  { name: 'eveningTime', title: 'GOODNIGHT.SETTINGS.EVENING', icon: 'icon.wash.night' },
  { name: 'morningTime', title: 'GOODNIGHT.SETTINGS.MORNING', icon: 'icon.cross.sun' },
] as const;

/** Settings for pausing washes at night. If it was opened before a start, saving also starts that program. */
export function GoodnightSettingsScreen() {
  const { command, cycleDuration, delayTime } = useKuvRoute<'GoodnightSettings'>().params;
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const option = useAppSelector((state) => getGoodnightOptionOf(state, macAddress));
  // When opened before a start, the switch begins as on even if the stored option is off, since
  // the person came here from the offer to rest.
  const draft = useDraft({ enabled: !!command || !!option?.enabled, ...nightOf(option) });
  const { enabled, ...times } = draft.values;
  // The time whose drawer is open. As there is one value for both drawers, they can't be open
  // together.
  const [edited, setEdited] = useState<(typeof timeRows)[number]['name']>();
  const { start, isStarting } = useStartProgram('goodnightSettings', {
    originScreen: AnalyticsScreen.GOODNIGHT_SETTINGS,
  });

  // The settings are dispatched before leaving or starting, so they are kept on both paths.
  function save() {
    if (enabled) mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.ACTIVATE_GN_OPTION_CUSTOM });
    dispatch(configSlice.actions.setGoodnightOptions({ macAddress, goodnightOptions: settingsBody(enabled, times) }));
    if (!command) return NavigationService.goBack();
    // The route may carry a bare command, recognised by its programName, or one that is already
    // wrapped. Both are brought to one form here, because the parameters are read from
    // selected.command below.
    const selected = toProgramCommand('programName' in command ? { command } : command);
    // Only a night flag that the command already has is changed. With the switch off it's written
    // as '0', so an earlier '1' doesn't survive.
    const changes = { ...nightValues(selected.command.parameters, enabled), ...textsOf({ delayTime }) };
    start(withParameters(selected, changes), cycleDuration);
  }

  // Equal evening and morning times are reported to the page as a problem, whether or not the
  // switch is on.
  return (
    <DraftPage
      draft={draft}
      onSave={save}
      isSaving={isStarting}
      saveLabel={command && translate('GOODNIGHT.SETTINGS.SAVE_AND_START')}
      problem={times.eveningTime === times.morningTime ? translate('GOODNIGHT.SETTINGS.SAME_TIMES') : undefined}
    >
      <Box alignItems="center">
        <Illustration name="NIGHT_WEATHER" size="lg" />
      </Box>
      <Typography variant="body_md_regular">{translate('GOODNIGHT.SETTINGS.ABOUT')}</Typography>
      <ListItem>
        <ItemSemantic
          title={translate('GOODNIGHT.SETTINGS.SWITCH')}
          interactionType="toggle"
          isSelected={enabled}
          onPress={() => draft.change({ enabled: !enabled })}
          testID="goodnight-enabled"
        />
      </ListItem>
      <ListItem>
        {timeRows.map(({ name, title, icon }) => (
          <ItemSemantic
            key={name}
            title={translate(title)}
            leadingIcon={{ iconMonochromeName: icon }}
            feedback={{ label: timeText(times[name]) }}
            interactionType="navigation"
            isEnabledByChildren={enabled}
            disabledReason={translate('GOODNIGHT.SETTINGS.SWITCH_ON_FIRST')}
            onPress={() => setEdited(name)}
            testID={name}
          />
        ))}
      </ListItem>
      {timeRows.map(({ name, title }) => (
        <TimeDrawer
          key={name}
          isVisible={edited === name}
          title={translate(title)}
          value={times[name]}
          minuteStep={15}
          onConfirm={(time) => draft.change({ [name]: time })}
          onClose={() => setEdited(undefined)}
        />
      ))}
    </DraftPage>
  );
}
