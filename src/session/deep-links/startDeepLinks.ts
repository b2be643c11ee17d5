import { logger } from '@/app/core/logger';
import { bringSubsystems } from '@/app/core/session';
import { getStore } from '@/app/core/storeHandle';
import { links } from '@/platform/links/links';
import { linkHandlers } from './linkHandlers';

const withHandlers = (act: () => void) =>
  bringSubsystems().then(act, (error: unknown) => logger.warn('[deep link] not opened', error));

let stopFollowing = () => {};

/** Opens the links that come from outside: each one while the app runs, and the one that has opened its window. */
export function startDeepLinks() {
  stopFollowing();
  stopFollowing = links.subscribe((url) => void withHandlers(() => linkHandlers.open(url)));
  void links.takeLaunchUrl().then((url) => {
    if (url) void withHandlers(() => linkHandlers.launch(url).forEach(getStore().dispatch));
  });
}
