/*
 * Lets the TypeScript checker write out what each operation takes and answers. `tables` finds the
 * endpoint tables by their text, `sourceFor` writes a module that imports them and has an alias
 * for each type wanted, and `typesOf` opens that module in memory and reads the aliases back as
 * text. The same program then serves to find the reported parameters.
 */
import { globSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { createFileSystemLayer } from 'typescript/fs';
import { API, TypeFormatFlags } from 'typescript/sync';
import type { Node } from 'typescript/ast';
import { namesOf, reportedParameters } from './reportedParameters.ts';

const root = join(import.meta.dirname, '../..');
/**
 * Without the first flag long types would be cut short with dots, and without the second an alias
 * could be printed as its own name instead of its content.
 */
const WHOLE = (TypeFormatFlags.NoTruncation | TypeFormatFlags.InTypeAlias) as TypeFormatFlags;

/** Records whose members are listed by name. */
const namedMembers = {
  attributes: "import('@/appliances/model/ModelAttributes').ModelAttributes",
  accountFields: "import('@/account/model/sfConfig').PersonAccountChanges",
};

/** The tables of endpoints, with the modules that export them. */
const tables = () =>
  globSync('src/**/*Endpoints.ts', { cwd: root }).flatMap((file) => {
    // A table is found only if it's declared just like this at the start of a line.
    const names = readFileSync(join(root, file), 'utf8').matchAll(/^export const (\w+Endpoints) = endpoints\(/gm);
    // `src/services/model/cronEndpoints.ts` becomes `@/services/model/cronEndpoints`.
    const module = `@/${relative('src', file).replaceAll('\\', '/').replace('.ts', '')}`;
    return Array.from(names, ([, name = '']) => ({ name, module }));
  });

/** Source code with a type for the arguments and for the answer of each operation, without names of other types. */
function sourceFor(operations: readonly string[]) {
  const known = tables();
  const types = operations.map(
    (name) => `type args_${name} = Shown<All['${name}']['args']>; type data_${name} = Shown<All['${name}']['data']>;`,
  );
  // `Shown` unfolds named types member by member and stops at a depth of 8 with `unknown`, so that
  // types containing themselves come to an end. A record with exactly the keys of `ParameterName`
  // is shortened to one member.
  return `
    import type { ParameterName } from '@/appliances/model/ParameterName';
    import type { Operations } from '@/services/model/endpoint';
    import type { FileUpload } from '@/services/model/FileUpload';
    ${known.map(({ name, module }) => `import type { ${name} } from '${module}';`).join('\n')}
    ${Object.entries(namedMembers)
      .map(([name, type]) => `type ${name} = keyof ${type};`)
      .join('\n')}
    type All = ${known.map(({ name }) => `Operations<typeof ${name}>`).join(' & ')};
    type Leaf = string | number | boolean | null | undefined | ((...args: never[]) => unknown) | Date;
    type Shown<Value, Depth extends 0[] = []> = Depth['length'] extends 8 ? unknown
      : unknown extends Value ? unknown
      : Value extends Leaf ? Value
      : Value extends FileUpload ? 'a form with the file'
      : [ParameterName, keyof Value] extends [keyof Value, ParameterName]
        ? { [parameter: string]: Shown<Value[keyof Value], [...Depth, 0]> }
      : { [Name in keyof Value]: Shown<Value[Name], [...Depth, 0]> };
    ${types.join('\n')}`;
}

/**
 * Brings types into the form that `requestOf` takes apart: `{ a?: string | undefined; b: number;
 * }` becomes `{ a?: string, b: number }`. The "; }" goes first, or a comma would be left before
 * the bracket.
 */
const tidy = (type: string) =>
  type
    .replaceAll(/ \| undefined|readonly /g, '')
    .replaceAll('; }', ' }')
    .replaceAll(';', ',');

/**
 * The types of the operations' arguments and answers, written out: "args_" or "data_" and the operation's name. Also the
 * names of members above, and those of the parameters that appliances report.
 */
export function typesOf(operations: readonly string[]) {
  const file = join(root, 'src/assumptions.ts');
  const api = new API({ cwd: root });
  const fileSystem = createFileSystemLayer([[file, sourceFor(operations)]]);
  const { program, checker } = api.createSnapshot({ fileSystem, openFiles: [file] }).getDefaultProjectForFile(file)!;
  const types = new Map<string, string>();
  const names = new Map<string, readonly string[]>();
  // Imports have no `name` of their own and are passed over. The helper aliases, such as `Leaf`,
  // do end up in `types`.
  for (const statement of program.getSourceFile(file)!.statements) {
    const { name } = statement as { name?: Node & { text: string } };
    const type = name && checker.getTypeAtLocation(name);
    if (type && name.text in namedMembers) names.set(name.text, namesOf(checker, type));
    else if (type) types.set(name.text, tidy(checker.typeToString(type, undefined, WHOLE)));
  }
  const parameters = reportedParameters(root, program, checker);
  // Comes last, since `reportedParameters` still asks the checker.
  api.close();
  return { types, names, parameters };
}
