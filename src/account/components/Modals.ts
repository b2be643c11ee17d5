import { FeedbackModal } from './FeedbackModal';
import { WalkthroughModal } from './WalkthroughModal';

/** Pages that slide over everything. */
export const Modals = { Feedback: FeedbackModal, Walkthrough: WalkthroughModal };
