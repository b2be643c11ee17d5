/*
 * Starts the features of a folder for one cloud and gathers what they contribute. The folder is
 * loaded once, while each instance collects parts of its own. Until startIn has run, clients,
 * table and each find nothing.
 */
import type { Cloud } from './Cloud';
import type { Feature, FeatureParts } from './Feature';
import { joinNamed } from './joinNamed';
import { loadFolder, noteFlaw } from './loadFolder';

const found = await loadFolder<{ feature: Feature }>('cloud/features');

/** The features of one running cloud. */
export class Features {
  private readonly parts: FeatureParts[] = [];

  startIn(cloud: Cloud) {
    for (const { feature } of found) this.attempt(() => this.parts.push(feature(cloud)));
    this.each(({ listens }) => listens && cloud.listeners.add(listens));
  }

  get clients() {
    return this.parts.flatMap(({ clients = [] }) => clients);
  }

  /** The rows that all features have for one table. */
  table<Name extends 'homeModules' | 'dashboardModules' | 'controls'>(name: Name) {
    return joinNamed(this.parts.map((parts) => parts[name]));
  }

  each(run: (parts: FeatureParts) => unknown) {
    for (const parts of this.parts) this.attempt(() => run(parts));
  }

  /**
   * Keeps one failing feature from stopping the others. It catches only what is thrown at once: a
   * promise from run isn't awaited.
   */
  private attempt(run: () => unknown) {
    try {
      run();
    } catch (error) {
      noteFlaw(`A feature failed: ${(error as Error).stack}`);
    }
  }
}
