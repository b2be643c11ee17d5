/*
 * Draws a coloured message box with a title, a description, an optional caution and a row for
 * buttons. Note translates the keys it is given and uses the result twice, once for the box and
 * once as a single text to be spoken. NoteButton gives the children their common look and
 * translates its own label, so callers pass keys throughout.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton, type ActionButtonProps } from '@/_shared/design-system/components/button/ActionButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useSpoken } from '@/app/core/useSpoken';
import { translate, type TextVariables } from '@/app/core/translate';

interface Props {
  /** Text keys. */
  title: string;
  /**
   * The only text that takes variables; title and caution are translated without any.
   */
  description: string;
  /** Variables for the description. */
  values?: TextVariables;
  /** What to see to before the main button is pressed. */
  caution?: string;
  /**
   * Swaps the warning colours for the error colours, and changes nothing else.
   */
  isProblem?: boolean;
  /**
   * Usually NoteButtons. They wrap onto further lines when they don't fit, and without children
   * the row and its gap are left out.
   */
  children?: ReactNode;
}

/** A message on the dashboard about a problem, and what to do. */
export function Note({ title, description, values, caution, isProblem = false, children }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const texts = {
    title: translate(title),
    description: translate(description, values),
    caution: caution && translate(caution),
  };
  // Built from the keys, so it changes when the message becomes another one but not when only a
  // value in the description does. A missing caution joins as nothing.
  usePushesPage([title, description, caution].join(''));
  // One line for each text, in the order title, description, caution. The filter drops a missing
  // caution, so no empty line is left at the end.
  useSpoken(Object.values(texts).filter(Boolean).join('\n'));
  const color = isProblem ? colors.kuv_sem_color_state_onErrorContainer : colors.kuv_sem_color_state_onWarningContainer;
  const fill = isProblem ? colors.kuv_sem_color_state_errorContainer : colors.kuv_sem_color_state_warningContainer;
  return (
    <Box
      gap={12}
      padding={16}
      backgroundColor={fill}
      borderRadiusKey="kuv_sem_border_radius_lg"
      accessibilityRole="alert"
    >
      <Box flexDirection="row" gap={12}>
        <Icon.Monochrome name="icon.cross.danger" size="sm" color={color} />
        <Box flex={1} gap={4}>
          <Typography variant="body_md_bold" color={color}>
            {texts.title}
          </Typography>
          <Typography variant="body_sm_regular" color={color}>
            {texts.description}
          </Typography>
          {texts.caution && (
            <Typography variant="body_sm_bold" color={color}>
              {texts.caution}
            </Typography>
          )}
        </Box>
      </Box>
      {children && (
        <Box flexDirection="row" flexWrap="wrap" gap={8} paddingLeft={36}>
          {children}
        </Box>
      )}
    </Box>
  );
}

/** A button in a note. `label` is a text key. */
export const NoteButton = ({ label, ...button }: ActionButtonProps) => (
  <ActionButton size="sm" variant="secondary" {...button} label={translate(label)} />
);
