/*
 * Draws one program as a list item with its title, description and facts, if it has any. It keeps
 * no state: the caller passes finished texts, and opening or marking a favourite goes back through
 * callbacks.
 */
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { CycleListItem } from '@/programs/list/components/CycleListItem';
import { smallDescriptionOf } from './model/smallDescriptionOf';

interface SmallProgramRowProps {
  program: CommandDefinition;
  title: string;
  /** The settings as displayed texts. */
  facts: readonly string[];
  isFavorite: boolean;
  onOpen: (program: CommandDefinition) => void;
  onToggleFavorite: (program: CommandDefinition) => void;
}

/**
 * The rest object holds the two callbacks, as the other props are taken out by name.
 */
export function SmallProgramRow({ program, title, facts, isFavorite, ...on }: SmallProgramRowProps) {
  // A press and the first action both open the program, and nothing here starts it. The second
  // action's text follows isFavorite, as does the title's end padding: 20 with the mark, 50
  // without.
  return (
    <CycleListItem
      item={program}
      text={title}
      subtitle={smallDescriptionOf(program)}
      titleMark={
        isFavorite && (
          <IconMonochrome name="icon.common.favorite-fill" size="xs" colorKey="kuv_sem_color_accent_primary" />
        )
      }
      titleContainerStyle={{ paddingEnd: isFavorite ? 20 : 50 }}
      onPress={on.onOpen}
      // It cuts or heats at once: the program's page says what to see to before that.
      action={on.onOpen}
      actionIconName="arrow-right"
      doubleSwipeActive
      secondAction={on.onToggleFavorite}
      secondActionText={translate(isFavorite ? 'OV.COMMON.REMOVE' : 'OV.COMMON.ADD')}
      secondActionIconName="heart-outline"
    >
      {facts.length > 0 && <Typography variant="body_sm_bold">{facts.join(' · ')}</Typography>}
    </CycleListItem>
  );
}
