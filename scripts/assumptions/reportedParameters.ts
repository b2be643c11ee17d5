/*
 * Finds the names of parameters in the types of the source code. Files that mention the interface
 * are picked by their text, then their syntax trees are walked, and the checker resolves the type
 * arguments behind `extends` to names. Program and checker belong to the caller, who must keep the
 * API open until this has returned.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isUnionType, type Checker, type Program, type Type } from 'typescript/sync';
import type { Node } from 'typescript/ast';

/** The texts that a type allows. "N" stands for a number: "tempZN". */
export const namesOf = (checker: Checker, type: Type) =>
  (isUnionType(type) ? type.getTypes() : [type]).map((each) =>
    checker
      .typeToString(each)
      .slice(1, -1)
      .replaceAll(/\$\{\w+\}/g, 'N'),
  );

interface Declaration extends Node {
  name?: { text?: string };
  heritageClauses?: readonly { types: readonly { typeArguments?: readonly Node[] }[] }[];
}

/** The names of all parameters that appliances report, by the file that has added them to `StatusParameters`. */
export function reportedParameters(root: string, program: Program, checker: Checker) {
  const files = globSync('src/**/*.{ts,tsx}', { cwd: root }).filter((file) =>
    readFileSync(join(root, file), 'utf8').includes('interface StatusParameters'),
  );
  const wordsIn = (file: string) => {
    const words: string[] = [];
    const visit = (node: Declaration) => {
      // Each argument has to be made of text literals, because `namesOf` cuts off the first and
      // last character as quotes: `'a' | 'b'` gives `a` and `b`.
      if (node.name?.text === 'StatusParameters')
        for (const { types } of node.heritageClauses ?? [])
          for (const argument of types.flatMap(({ typeArguments = [] }) => typeArguments))
            words.push(...namesOf(checker, checker.getTypeAtLocation(argument)!));
      // Goes into nested blocks as well, so an interface inside `declare module` is found.
      node.forEachChild(visit);
    };
    visit(program.getSourceFile(join(root, file))!);
    return words;
  };
  return Object.fromEntries(files.map((file) => [file, wordsIn(file)]));
}
