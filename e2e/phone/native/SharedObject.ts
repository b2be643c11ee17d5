type Listener = (...args: unknown[]) => void;

/** The base class of Expo's native modules and of the objects that they return. */
export class SharedObject {
  private readonly listenersByName = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    this.listenersByName.set(name, new Set(this.listenersByName.get(name)).add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listenersByName.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.listenersByName.delete(name);
  }
  emit(name: string, ...args: unknown[]) {
    this.listenersByName.get(name)?.forEach((listener) => listener(...args));
  }
  release() {}
}
