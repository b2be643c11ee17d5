/** A way out of pages that their leave guards can tell from others, while it's being taken. */
function wayOut() {
  let isTaken = false;
  return {
    take(leave: () => void) {
      isTaken = true;
      try {
        leave();
      } finally {
        isTaken = false;
      }
    },
    isTaken: () => isTaken,
  };
}

/** The person has just been asked, on the open page. */
export const afterQuestion = wayOut();

/** What the pages were for has been started or scheduled. Another page may have been opened above them meanwhile. */
export const afterStart = wayOut();
