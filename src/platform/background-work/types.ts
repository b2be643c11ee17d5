export interface BackgroundWork {
  /**
   * Lets timers and connections go on while the app is in the background, until the returned function is called. Android
   * shows the title and the text meanwhile; works at the same time share those of the first. It's only begun while the
   * app is in the foreground.
   */
  begin(notice: { title: string; text: string }): () => void;
  isUnderWay(): boolean;
}
