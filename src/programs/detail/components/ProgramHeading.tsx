/*
 * Draws the top of a program's page from the open draft, its catalogue entry and the stored
 * favourite, if there is one. The favourite supplies the name and makes the edit button appear,
 * which opens the naming dialog for that favourite's id. Without one, the translated program name
 * is the title.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ShowMoreText } from '@/_shared/kuv-ui/components/flows/ShowMoreText';
import { translate } from '@/app/core/translate';
import { PetPawSteam } from '@/generated/icons/laundry';
import { PetFood } from '@/generated/icons/pets';
import { entryAt, firstGiven } from '../../engine/model/values';
import type { CommandValues } from '../../engine/model/ProgramCommand';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { FavouriteNameDialog } from '../../favourites/components/FavouriteNameDialog';
import { descriptionOf } from '../../list/model/programEntry';
import { useOpenFavourite } from '../favourite/useOpenFavourite';
import { detailText } from '../model/detailText';
import { isPetsProgram, isWashSteamProgram } from '../model/programKinds';

/**
 * Steam and pets are judged separately and then combined: both give the paw with steam, pets alone
 * the pet food icon, steam alone the steam icon. Undefined means no sign, and the heading falls
 * back to the picture.
 */
function signOf({ programName, ancillaryParameters }: CommandValues) {
  const steams = isWashSteamProgram(ancillaryParameters.programType, programName);
  if (isPetsProgram(programName)) return steams ? PetPawSteam : PetFood;
  return steams ? 'icon.wash.steam' : undefined;
}

/** The program's picture, name and description. A favourite goes by its own name, which can be changed. */
export function ProgramHeading({ open: { draft, cycle } }: { open: OpenProgram }) {
  // The name shown is that of the stored favourite and not the copy in the draft, so a new name in
  // the store shows without reopening the program.
  const favourite = useOpenFavourite(draft);
  const [isRenaming, setIsRenaming] = useState(false);
  const { programName } = draft.command;
  const ownTitle = translate(programName.replace(' ', ''));
  // An empty favourite name falls back to the program's own title as well. If the two differ, the
  // program's title moves in front of the description, as in "Towels" above "Cotton · For daily
  // washing"; a missing description leaves no stray dot.
  const name = favourite?.favouriteName || ownTitle;
  const description = descriptionOf(programName, cycle.program);
  const sign = signOf(draft.command);
  // Used if there is no sign. The !! below keeps an empty string from being rendered as bare text,
  // which React Native doesn't accept outside a text element.
  const uri = firstGiven(entryAt(cycle.program, 'iconPath', 'src'));

  return (
    <Box flexDirection="row" alignItems="flex-start" gap={12}>
      {sign ? (
        <IconMonochrome name={sign} size="md" colorKey="kuv_sem_color_accent_primary" />
      ) : (
        !!uri && <Picture source={{ uri }} resizeMode="contain" width={40} height={40} borderRadius={8} />
      )}
      <Box flex={1}>
        <ShowMoreText>
          <Typography variant="title_md" headingLevel={1} numberOfLines={1}>
            {name}
          </Typography>
          <Typography variant="body_md_regular" numberOfLines={3} colorKey="kuv_sem_color_onSurface_secondary">
            {name === ownTitle ? description : [ownTitle, description].filter(Boolean).join(' · ')}
          </Typography>
        </ShowMoreText>
      </Box>
      {favourite && (
        <IconButton
          iconMonochromeName="icon.common.edit"
          accessibilityLabel={detailText('RENAME')}
          onPress={() => setIsRenaming(true)}
        />
      )}
      <FavouriteNameDialog
        isVisible={isRenaming}
        command={favourite ?? {}}
        renamedId={favourite?.id}
        onClose={() => setIsRenaming(false)}
      />
    </Box>
  );
}
