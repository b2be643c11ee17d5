/*
 * Lists the entries under More on a page of their own, with one group for each section. useMenu
 * supplies the menu, its facts and a loading flag for the menu type of the current dashboard
 * subject. A press is first noted in local state, which the badges read on the next render, and
 * then handed to pressEntry.
 */
import { useState } from 'react';
import { BadgeStandard } from '@/_shared/design-system/components/badges/BadgeStandard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { anyIconOf } from '../frame/components/MenuIconView';
import { getDashboardSubject } from '../frame/state/dashboardSubject';
import type { MenuDrawerItem } from './model/MenuDrawerItem';
import { shownSections } from './model/shownSections';
import { pressEntry } from './pressEntry';
import { useMenu } from './useMenu';

/**
 * Picks at most one badge, in the order count, new, dot. A count of 0 is falsy and falls through,
 * so an entry with count 0 and withDot still shows its dot. Presses don't affect withDot.
 */
function badgeOf(
  { badgeCounterValue, showBadgeNew, withDot, withDotUntilPressed }: MenuDrawerItem,
  wasPressed: boolean,
) {
  // A text, not a flag: the label of the "new" badge, and what a screen reader gets for the dot.
  const isNew = translate('GLOBALS.GENERAL.NEW');
  if (badgeCounterValue) return [<BadgeStandard key="count" type="digit" label={String(badgeCounterValue)} />];
  if (showBadgeNew) return [<BadgeStandard key="new" type="extended" label={isNew.toLocaleUpperCase()} />];
  return withDot || (withDotUntilPressed && !wasPressed)
    ? [<BadgeStandard key="dot" accessibilityLabel={isNew} />]
    : undefined;
}

/** A menu's More as a screen: a white group for each section. */
export function MoreScreen() {
  const { menu, facts, isLoading } = useMenu(useAppSelector((state) => getDashboardSubject(state)?.menuType));
  // Holds titles, as these text keys also identify the rows.
  const [pressed, setPressed] = useState<readonly string[]>([]);

  function press(item: MenuDrawerItem) {
    setPressed([...pressed, item.title]);
    // No close function is passed, as there's no drawer to close.
    pressEntry(item, menu, facts);
  }

  return (
    <PageFrame title={translate('WASHING_CMD&CTRL.DASHBOARD_MENU.MORE')} status={isLoading ? 'loading' : undefined}>
      {shownSections(menu, facts).map((section) => (
        <List.Item key={section[0]?.title}>
          {section.map((item) => (
            <Item.Semantic
              key={item.title}
              title={translate(item.title)}
              leadingIcon={{ iconMonochromeName: anyIconOf(item.icon) }}
              feedback={{ badges: badgeOf(item, pressed.includes(item.title)) }}
              interactionType="navigation"
              onPress={() => press(item)}
              testID={`more-${item.path}`}
            />
          ))}
        </List.Item>
      ))}
    </PageFrame>
  );
}
