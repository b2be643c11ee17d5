/*
 * Turns the story files into components that render without Storybook. The bundler's
 * `require.context` finds the files, each module is run, and every named export is merged with the
 * file's default export. The result is a map from name to component and store slices, built once
 * when this module loads.
 */
import { createElement, type ComponentType, type ReactNode } from 'react';
import type { Subsystem } from '@/app/core/Subsystem';

type Args = Record<string, unknown>;

interface Context {
  args: Args;
  parameters: { slices?: Subsystem['slices'] };
  globals: Args;
}

type Decorator = (Story: ComponentType, context: Context) => ReactNode;

interface Annotations extends Partial<Context> {
  component?: ComponentType<Args>;
  render?: (args: Args, context: Context) => ReactNode;
  decorators?: Decorator | Decorator[];
}

/** The `require` of the bundler Metro. */
declare const require: {
  context(folder: string, deep: true, names: RegExp): { keys(): string[]; (file: string): Record<string, Annotations> };
};

/** Merges a story with the defaults of its file, as Storybook does. */
function compose(meta: Annotations, story: Annotations) {
  // The story's values win: `{a: 1, b: 2}` in the file and `{b: 3}` in the story give `{a: 1, b:
  // 3}`.
  const args = { ...meta.args, ...story.args };
  const context = { args, parameters: { ...meta.parameters, ...story.parameters }, globals: {} };
  const render = story.render ?? meta.render ?? (() => meta.component && createElement(meta.component, args));
  // Each decorator wraps what came before it, so the story's own lie inside those of the file.
  // With A on the story and B on the file, B encloses A, which encloses the rendered story.
  const Story = [story.decorators ?? [], meta.decorators ?? []].flat().reduce<ComponentType>(
    (Inner, decorate) => () => decorate(Inner, context),
    () => render(args, context),
  );
  return { Story, slices: context.parameters.slices };
}

const files = require.context('../../../src', true, /\.stories\.tsx$/);

/** Every story, under the name "file#story". */
export const stories = new Map<string, ReturnType<typeof compose>>(
  files.keys().flatMap((file) => {
    const { default: meta = {}, ...own } = files(file);
    return Object.entries(own).map(([name, story]) => [`${file}#${name}`, compose(meta, story)] as const);
  }),
);
