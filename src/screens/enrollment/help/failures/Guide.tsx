/*
 * Draws a help card from top to bottom: title, description, numbered steps and groups of tips.
 * Each part is optional and leaves no gap if it is missing.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { Tips } from '../../components/Tips';
import type { GuideHelpCard } from '../model/guideHelpCard';

/** What a person can do themselves. */
export function Guide(card: GuideHelpCard) {
  // The description is printed as it is, while title, steps and hints are keys that get
  // translated. A key passed as description would show up as such.
  const { title, description, steps = [], hints = [] } = card;
  // A card without title, description, steps and hints draws nothing, not even an empty box. A
  // single hint is enough to draw it, as 0 + 1 isn't 0.
  if (!title && !description && steps.length + hints.length === 0) return null;
  // Steps are counted from 1, so the one at place 0 gets the badge "1". Step titles and the first
  // text of each hint serve as React keys and must differ within their list.
  return (
    <Box gap={8}>
      {!!title && <SectionTitle variant="title_xs">{translate(title)}</SectionTitle>}
      {!!description && <Typography variant="body_md_regular">{description}</Typography>}
      {steps.length > 0 && (
        <Box gap={16} padding={16} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
          {steps.map((step, place) => (
            <Item.Step
              key={step.title}
              step={{ label: String(place + 1), type: 'badge' }}
              title={translate(step.title)}
              description={translate(step.description)}
            />
          ))}
        </Box>
      )}
      {hints.map(({ title: heading, items }) => (
        <Box key={items[0]?.text} gap={8}>
          {!!heading && <Typography variant="body_md_bold">{translate(heading)}</Typography>}
          <Tips keys={items.map(({ text }) => text)} />
        </Box>
      ))}
    </Box>
  );
}
