/** Tells whoever has subscribed. */
export function createEmitter<News extends readonly unknown[] = []>() {
  const listeners = new Set<(...news: News) => void>();
  return {
    emit: (...news: News) => listeners.forEach((listener) => listener(...news)),
    /** Returns the function that ends it. */
    subscribe(listener: (...news: News) => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
