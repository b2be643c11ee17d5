import type { ComponentType } from 'react';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { NotificationProvider } from './NotificationProvider';

/** A decorator that shows a story as a page of the app, with notices above it. */
export const asPage = (Story: ComponentType) => (
  <NotificationProvider>
    <StoryStack>
      <Story />
    </StoryStack>
  </NotificationProvider>
);
