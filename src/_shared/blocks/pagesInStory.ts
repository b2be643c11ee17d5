import { StackActions } from '@react-navigation/native';
import { expect, screen, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';

/** For stories in a `StoryStack`: opens a page above the story's, as a link or a notice does. */
export const coverPage = () => NavigationService.getNavigation()?.dispatch(StackActions.push('First'));

/** The names of the open pages. The story's own is "Story". */
export const openPages = () =>
  NavigationService.getNavigation()
    ?.getRootState()
    ?.routes.map(({ name }) => name);

/** Expects a question to close unanswered under another page: its answer would be about the appliance above. */
export async function closesUnderAnotherPage() {
  const { textContent } = await screen.findByRole('dialog');
  coverPage();
  await waitFor(() => expect(screen.queryByRole('dialog'), textContent).toBeNull());
  NavigationService.goBack();
}
