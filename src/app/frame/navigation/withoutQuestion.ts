let isAgreed = false;

/** For a way out whose person has been asked already, or has started what the pages were for. */
export function withoutQuestion(leave: () => void) {
  isAgreed = true;
  try {
    leave();
  } finally {
    isAgreed = false;
  }
}

/** Whether the pages are being left in such a way. */
export const needsNoQuestion = () => isAgreed;
