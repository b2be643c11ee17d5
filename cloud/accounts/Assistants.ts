import { randomUUID } from 'node:crypto';
import type { Assistant } from '@/account/assistants/model/assistants';
import type { Person } from './Person';

/** The voice assistants that are linked with each account. */
export class Assistants {
  private readonly links = new Map<Person, Set<Assistant>>();
  /** Consent pages that were opened but not answered yet, by code. */
  private readonly asked = new Map<string, { person: Person; assistant: Assistant }>();

  of(person: Person): Assistant[] {
    return [...(this.links.get(person) ?? [])];
  }

  /** Returns the code of the page on which the person can allow the link. */
  ask(person: Person, assistant: Assistant): string {
    const code = randomUUID();
    this.asked.set(code, { person, assistant });
    return code;
  }

  /** False for an unknown or used code. */
  allow(code: string): boolean {
    const link = this.asked.get(code);
    this.asked.delete(code);
    if (link) this.link(link.person, link.assistant);
    return link !== undefined;
  }

  link(person: Person, assistant: Assistant) {
    this.links.set(person, new Set([...this.of(person), assistant]));
  }

  unlink(person: Person, assistant: Assistant) {
    this.links.get(person)?.delete(assistant);
  }
}
