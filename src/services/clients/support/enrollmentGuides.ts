/*
 * Holds short help texts for adding an appliance, keyed by the type of problem. The table is
 * partial, so a lookup can give undefined and the caller needs a fallback; getTutorialHelp uses
 * the offline guide for that.
 */
import type { HelpTutorial } from '../../model/records/supportRecords';

/**
 * Each key of steps becomes a title, and the order of the keys becomes the order of the steps. Two
 * steps of a guide can't share a title, since a key exists once.
 */
const guide = (title: string, description: string, steps: Record<string, string>): HelpTutorial => ({
  title,
  description,
  steps: Object.entries(steps).map(([step, how]) => ({ title: step, description: how })),
});

/** Guides for problems with adding an appliance, by type of problem. */
export const enrollmentGuides: Partial<Record<string, HelpTutorial>> = {
  'enroll-failed': guide('What to check', 'What you have entered is still there, so you only need to correct it.', {
    'The network': 'Take the one that uses 2.4 GHz, usually the one without “5G” in its name.',
    'The password': "It's often printed on the router. Tap the eye to see what you type.",
  }),
  'enroll-insert-serial': guide('What to check', 'The serial number has 16 to 20 characters.', {
    'Find the label': 'It has a QR code, with the serial number beside it.',
    'Scan the code': 'That rules out typing mistakes.',
  }),
  'appliance-already-enrolled': guide('What you can do', 'An appliance has one owner, who can share it.', {
    'If you live together': 'The owner can invite you under Family, in their profile.',
    'If you have bought it used': 'Ask the seller to remove it, or contact us with your receipt.',
  }),
};
