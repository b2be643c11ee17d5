/*
 * Draws one scenario as a row with badges and a chevron, plus an optional link below it. It has no
 * state and reads nothing from the store: the callers supply the texts and handlers.
 */
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { IconMap } from '@/media/icons/KitIcon';
import type { ScenarioCardData } from './scenarioCards';

/**
 * Translates the badge variants of the scenario model into those of the design system. A badge
 * with a dot skips this table and is shown as 'inProgress'.
 */
const variants = {
  'transparent-red': 'error',
  'transparent-grey': 'disabled',
  'transparent-green': 'enabled',
} as const;

/** The inverter's plan for an appliance, with its status. */
export function ScenarioCard({ card, heading }: { card: ScenarioCardData; heading: string }) {
  // Title and description are joined only if present: 'Eco' and '10:00' give 'Eco · 10:00', and
  // 'Eco' alone gets no separator.
  const { badge, applianceIcon, title, description, navigationHandler, pressableTextHandler: link } = card;
  return (
    <Box gap={4} testID="scenario">
      <List.Item>
        <Item.Info
          title={heading}
          description={[title, description].filter(Boolean).join(' · ')}
          leadingIcon={{ iconMonochromeName: IconMap[applianceIcon] }}
          feedback={{
            badges: badge.map(({ label, variant, dot }) => (
              <Badges.State key={label} label={label} variant={dot ? 'inProgress' : variants[variant]} />
            )),
          }}
          trailingAction={{ iconMonochromeName: 'icon.common.chevron-right', onPress: navigationHandler }}
        />
      </List.Item>
      {link && (
        <Box alignItems="flex-end">
          <Button.Link label={link.text} onPress={link.action} />
        </Box>
      )}
    </Box>
  );
}
