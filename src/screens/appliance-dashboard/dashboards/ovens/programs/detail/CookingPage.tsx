/*
 * Lays out the frame around a program's settings: an optional header, the icon and title, notes on
 * the appliance's reach, the caller's children, and the start buttons below. The draft and its
 * bounds come from the caller, and what is shown here follows them, so choosing another program in
 * a drawer also changes the title, the icon and the heart. Its own state is limited to which
 * favourite dialog is open.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { useAppSelector } from '@/app/core/hooks';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { FavouriteNameDialog } from '@/programs/favourites/components/FavouriteNameDialog';
import { RemoveFavouriteDialog } from '@/programs/favourites/components/RemoveFavouriteDialog';
import { programsSlice } from '@/programs/state/programsSlice';
import { ReachNotes } from '@/screens/appliance-dashboard/components/ReachNotes';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import { ovenProgramIcon } from '../../programIcons';
import { descriptionOf } from '../../options/model/descriptionOf';
import { useProgramTitle } from '../useProgramTitle';
import { CookingButtons } from './CookingButtons';
import type { CookingDraft } from './useCookingDraft';

/**
 * The button props are inherited, except `program`, which the page takes from `cooking.bounds` so
 * that the buttons and the settings can't refer to different programs.
 */
interface CookingPageProps extends Omit<ComponentProps<typeof CookingButtons>, 'program'> {
  cooking: Pick<CookingDraft, 'draft' | 'bounds' | 'isGeneric'>;
  /** Replaces the program's name. */
  title?: string;
  /** Replaces the program's icon. */
  sign?: AnyIcon;
  /** Replaces the page's header and the program's icon. */
  header?: ReactNode;
  /**
   * Picks one favourite when several were saved for the same program. It has no effect once
   * another program is chosen.
   */
  favoriteId?: string;
  hiddenFav?: boolean;
  children: ReactNode;
}

/** The settings page of any cooking program: icon, name, favourite button, and the buttons that start it. */
export function CookingPage(props: CookingPageProps) {
  // What remains in `buttons` goes to `CookingButtons` unchanged, so a new prop for this page has
  // to be named here or it ends up there.
  const { cooking, title, sign, header, favoriteId, hiddenFav, children, ...buttons } = props;
  const { draft, bounds, isGeneric } = cooking;
  // Taken from the draft and not from `bounds.program`, which holds general limits when the
  // program isn't in the catalogue.
  const { programName } = draft.command;
  const macAddress = useMacAddress();
  // A poor reach only adds notes to the page. Disabling the buttons is left to the caller's
  // `obstacle`.
  const reach = useReach();
  const titleOf = useProgramTitle();
  // Filters by program first and then looks for the id. With favourites 1 and 2 for this program,
  // id 2 finds the second, while a missing or unmatched id falls back to the first. Without a
  // favourite for the program the result is undefined, and the heart is an outline.
  const favourite = useAppSelector((state) => {
    const favourites = programsSlice.selectors.getFavoriteCommands(state);
    const ofProgram = favourites.filter(({ command }) => command?.programName === programName);
    return ofProgram.find(({ id }) => id === favoriteId) ?? ofProgram[0];
  });
  // The naming dialog receives the whole draft as its command, including the settings changed on
  // this page.
  const [isNaming, setIsNaming] = useState(false);
  // Keeps the id after the favourite was deleted, so that the dialog can still close.
  const [removedId, setRemovedId] = useState<string>();

  const heart = {
    iconMonochromeName: favourite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline',
    accessibilityLabel: translate(favourite ? 'FAVOURITES.REMOVE_FAVOURITE' : 'FAVOURITES.NEW'),
    // A press only opens a dialog: the one for removal if there is a favourite, else the one for a
    // name.
    onPress: () => (favourite ? setRemovedId(favourite.id) : setIsNaming(true)),
  } as const;
  // Only a program outside the catalogue can be nameless. One from the catalogue gives false here
  // even if its translation is missing.
  const isNameless = isGeneric && !checkTranslationAccuracy(programName);

  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      {header}
      <UnderHeaderContext value={!!header}>
        <PageFrame title={translate('OV.COMMON.PROGRAMS_DETAILS')} action={hiddenFav || isGeneric ? undefined : heart}>
          <Box alignItems="center" gap={8}>
            <Box
              isVisible={!header}
              padding={20}
              borderRadius={48}
              backgroundColorKey="kuv_sem_color_indicator_tertiary"
            >
              <IconMonochrome
                name={sign ?? ovenProgramIcon(programName)}
                size="lg"
                colorKey="kuv_sem_color_accent_primary"
              />
            </Box>
            <Typography variant="title_md" headingLevel={1} textAlign="center">
              {title ?? titleOf({ ...bounds.program, programName }, isNameless)}
            </Typography>
            {!isGeneric && (
              <Typography variant="body_md_regular" textAlign="center" colorKey="kuv_sem_color_onSurface_secondary">
                {descriptionOf(bounds.program)}
              </Typography>
            )}
          </Box>
          {!canDrive(reach) && <ReachNotes macAddress={macAddress} reach={reach} />}
          {children}
        </PageFrame>
      </UnderHeaderContext>
      <CookingButtons {...buttons} program={bounds.program} />
      <FavouriteNameDialog isVisible={isNaming} command={draft} onClose={() => setIsNaming(false)} />
      <RemoveFavouriteDialog
        isVisible={!!removedId}
        favoriteId={removedId ?? ''}
        onClose={() => setRemovedId(undefined)}
      />
    </Box>
  );
}
