/*
 * Draws the programs as a group of radio buttons, each with a title and a line of facts. It keeps
 * no state: the caller passes the selected name and learns of a press through onSelect, so the
 * mark moves only once the caller hands the new name back.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { programFacts } from '../model/programFacts';

interface Props {
  applianceType: string;
  /**
   * The name identifies a program throughout: it is the React key, part of the testID, what
   * onSelect reports and what is compared with selected. It therefore has to be unique in the
   * list.
   */
  programs: [name: string, CommandDefinition][];
  /**
   * Undefined, or a name that isn't in the list, leaves every program unmarked.
   */
  selected: string | undefined;
  onSelect: (name: string) => void;
}

/** The appliance's programs, of which one can be chosen. */
export function ProgramList({ applianceType, programs, selected, onSelect }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box gap={8} accessibilityRole="radiogroup" accessibilityLabel={translate('APPLIANCE_DASHBOARD.PROGRAMS')}>
      {programs.map(([name, program]) => {
        const isSelected = name === selected;
        // Falls back to the program's name only if prStr is null or undefined.
        const title = translate(program.prStr ?? name);
        // Facts worked out from the definition come first. The || also passes over an empty
        // result, so the program's own description is used then.
        const facts =
          programFacts(applianceType, program) || translate((program.description as string | undefined) ?? '');
        // The border is 2 wide in either state and merely transparent when not selected, so
        // choosing a program doesn't shift its contents. The spoken label leaves out empty facts,
        // which avoids a trailing comma.
        return (
          <Box
            key={name}
            onPress={() => onSelect(name)}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            accessibilityLabel={[title, facts].filter(Boolean).join(', ')}
            backgroundColorKey="kuv_sem_color_surface_containerLow"
            borderRadiusKey="kuv_sem_border_radius_lg"
            borderWidth={2}
            borderColor={isSelected ? colors.kuv_sem_color_indicator_primary : 'transparent'}
            flexDirection="row"
            alignItems="center"
            gap={12}
            minHeight={64}
            paddingVertical={10}
            paddingHorizontal={14}
            testID={`program-${name}`}
          >
            <Box flex={1} gap={2}>
              <Typography variant="body_md_bold">{title}</Typography>
              <Remark>{facts}</Remark>
            </Box>
            <Icon.Monochrome
              name={isSelected ? 'icon.common.icon-radio-filled' : 'icon.common.icon-radio-blank'}
              color={isSelected ? colors.kuv_sem_color_indicator_primary : colors.kuv_sem_color_onSurface_secondary}
            />
          </Box>
        );
      })}
    </Box>
  );
}
