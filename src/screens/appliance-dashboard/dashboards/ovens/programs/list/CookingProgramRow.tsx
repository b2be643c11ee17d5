/*
 * Turns one program into a list row with its title, description, icon and a line of default
 * settings. A tap opens the program, and the two swipe actions start it or change its favourite.
 * The row has no state of its own: it hands the callbacks to CycleListItem together with the
 * program.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { CycleListItem } from '@/programs/list/components/CycleListItem';
import { isSteamProgram } from '@/appliances/model/steamPrograms';
import { settingsOf, settingText } from '../../options/model/cookingSettings';
import { getQemItemSvg } from '../../programIcons';
import { descriptionOf } from '../../options/model/descriptionOf';

interface CookingProgramRowProps {
  program: CommandDefinition;
  title: string;
  isMWProgram: boolean;
  isFavorite: boolean;
  onOpen: (program: CommandDefinition) => void;
  onStart: (program: CommandDefinition) => void;
  onToggleFavorite: (program: CommandDefinition) => void;
}

/** Shows the settings that are used when it's started by a swipe. */
export function CookingProgramRow({ program, title, isMWProgram, isFavorite, ...on }: CookingProgramRowProps) {
  // settingsOf and settingText get the same bounds, so a setting is chosen and worded by the same
  // facts. In a microwave, for example, a `tempSel` of three listed levels is a grill level, while
  // a range of 40 to 230 is a temperature.
  const bounds = { program, isMWProgram };
  // The values come from the program's own definition, so a favourite with other settings doesn't
  // change this line.
  const values = mapCommandParameters(program.parameters);
  const figures = settingsOf(bounds).filter((setting) => setting !== 'PREHEAT');
  // The steam icon depends on the fixed value of `prCode` and is left out for a microwave,
  // whatever the program. The texts and icons of the second action show what the swipe will do,
  // not the present state.
  return (
    <CycleListItem
      item={program}
      text={title}
      subtitle={descriptionOf(program)}
      leftIconSvg={
        <Box width={40} alignItems="center">
          {getQemItemSvg(program.programName, colors.blackGrey)}
        </Box>
      }
      textWithIcon={!isMWProgram && isSteamProgram(program.parameters?.prCode?.fixedValue) && 'vokra317-steam-on'}
      titleMark={
        isFavorite && (
          <IconMonochrome name="icon.common.favorite-fill" size="xs" colorKey="kuv_sem_color_accent_primary" />
        )
      }
      titleContainerStyle={{ paddingEnd: isFavorite ? 20 : 50 }}
      onPress={on.onOpen}
      doubleSwipeActive
      action={on.onStart}
      secondAction={on.onToggleFavorite}
      secondActionText={translate(isFavorite ? 'OV.COMMON.REMOVE' : 'OV.COMMON.ADD')}
      secondActionIconName={isFavorite ? 'heart-filled' : 'heart-outline'}
    >
      <Typography variant="body_sm_bold">
        {figures.map((setting) => settingText(setting, values, bounds)).join(' · ')}
      </Typography>
    </CycleListItem>
  );
}
