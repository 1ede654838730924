/*
 * Reads a module's source, without running it, for the texts that it looks up. From each import of
 * `localize` it follows the uses to their category, then to the calls of the resulting lookup, and
 * from there to the literals behind the first argument. Constants, choices and tables are followed
 * within the module. Whatever can't be followed is thrown as a `Problem` by the helpers, and
 * `findLookups` turns it into a line of its result, so that one bad call doesn't hide the others.
 */
import { type NodePath, parseSync, types as t, traverse } from '@babel/core';
import type { Category, PluralText } from '../../src/localization/catalogue.ts';

interface Lookup {
  category: Category;
  text: string | PluralText;
}

export interface Lookups {
  found: Lookup[];
  problems: string[];
}

/**
 * Marks a fault in the source that is read, as opposed to an error of this program. The node
 * supplies the line for the message.
 */
class Problem extends Error {
  node: t.Node;
  constructor(node: t.Node, message: string) {
    super(message);
    this.node = node;
  }
}

/** Every text that a module passes to `localize`, and every lookup whose text can't be read from the source. */
export function findLookups(source: string, file: string): Lookups {
  const lookups: Lookups = { found: [], problems: [] };
  // JSX is enabled only for names ending in `x`: with it, an old-style assertion such as
  // `<Name>value` in a `.ts` file wouldn't parse.
  const plugins: ('typescript' | 'jsx')[] = file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'];
  const program = parseSync(source, {
    filename: file,
    babelrc: false,
    configFile: false,
    parserOpts: { plugins },
  });
  if (!program) return lookups;

  const attempt = (work: () => void): void => {
    try {
      work();
    } catch (problem) {
      // Errors of another kind, for instance a bug in a helper, must stop the run and not pass for
      // a fault of the module.
      if (!(problem instanceof Problem)) throw problem;
      lookups.problems.push(`${file}:${problem.node.loc?.start.line}: ${problem.message}`);
    }
  };

  traverse(program, {
    ImportDeclaration(path) {
      // Matches `./localize` and `../localization/localize.ts`, but not `./relocalize`.
      if (!/(^|\/)localize(\.ts)?$/.test(path.node.source.value)) return;
      for (const specifier of path.get('specifiers')) {
        for (const use of usesOf(specifier)) {
          // A category that can't be read drops this use with one problem. The inner attempt
          // covers a single call, so its neighbours are still collected.
          attempt(() => {
            const category = categoryOf(use);
            for (const call of callsOf(use.parentPath as NodePath<t.CallExpression>)) {
              attempt(() => {
                // `textsOf` finishes before the first push, so a call with one unreadable text
                // adds none.
                for (const text of textsOf(call)) lookups.found.push({ category, text });
              });
            }
          });
        }
      }
    },
  });
  return lookups;
}

/**
 * The references of the name that an import or a variable declares, found through its scope, so
 * another variable of the same name elsewhere isn't mixed in. Uses inside types, such as `typeof
 * localize`, are left out because they call nothing.
 */
function usesOf(declared: NodePath): NodePath[] {
  const name = Object.keys(t.getBindingIdentifiers(declared.node))[0] ?? '';
  const uses = declared.scope.getBinding(name)?.referencePaths ?? [];
  return uses.filter((use) => !use.find((parent) => parent.isTSType()));
}

function categoryOf(use: NodePath): Category {
  const call = use.parentPath;
  // In `show(localize)` the parent is a call too, but `localize` is its argument; the key tells
  // the two apart.
  if (!call?.isCallExpression() || use.key !== 'callee') {
    throw new Problem(use.node, '`localize` can only be called, not handed on.');
  }
  const [category] = call.node.arguments;
  if (t.isStringLiteral(category) && ['LABEL', 'TITLE', 'BUTTON'].includes(category.value)) {
    return category.value as Category;
  }
  throw new Problem(call.node, 'The category is written as it is: "LABEL", "TITLE" or "BUTTON".');
}

/** The calls of a lookup: `localize('LABEL')(...)`, or those of the constant that keeps it. */
function callsOf(lookup: NodePath<t.CallExpression>): NodePath<t.CallExpression>[] {
  const isCalled = (path: NodePath) => path.parentPath?.isCallExpression() && path.key === 'callee';
  if (isCalled(lookup)) return [lookup.parentPath as NodePath<t.CallExpression>];

  const declaration = lookup.parentPath;
  // Only a plain `const` name is followed: a `let` could be given another value, and a
  // destructured name isn't the lookup itself.
  const isConstant =
    declaration.isVariableDeclarator() &&
    t.isIdentifier(declaration.node.id) &&
    t.isVariableDeclaration(declaration.parent, { kind: 'const' });
  const uses = isConstant ? usesOf(declaration) : [];
  // Without such a constant the lookup itself is the stray one. With it, one use that isn't a call
  // refuses them all; an export counts as such a use.
  const stray = isConstant ? uses.find((use) => !isCalled(use)) : lookup;
  if (stray) throw new Problem(stray.node, 'A lookup is called in the module that made it, not handed on.');
  return uses.map((use) => use.parentPath as NodePath<t.CallExpression>);
}

function textsOf(call: NodePath<t.CallExpression>): (string | PluralText)[] {
  const text = call.get('arguments')[0];
  if (!text) throw new Problem(call.node, 'A lookup needs a text.');
  return constantsOf(text).map((constant) =>
    constant.isObjectExpression() ? plural(constant) : string(constant),
  );
}

/** The literals that an expression stands for: several where the code chooses between them. */
function constantsOf(path: NodePath): NodePath[] {
  // `as const` and `satisfies` change only the type, so the expression inside is what matters.
  if (path.isTSAsExpression() || path.isTSSatisfiesExpression())
    return constantsOf(path.get('expression') as NodePath);
  if (path.isConditionalExpression()) {
    return [...constantsOf(path.get('consequent')), ...constantsOf(path.get('alternate'))];
  }
  // The object is resolved to its literal first, then the chosen members in turn. With `{ a: 'A',
  // b: 'B' }`, `texts.b` gives "B" and `texts[key]` gives both.
  if (path.isMemberExpression()) {
    return constantsOf(path.get('object')).flatMap((record) =>
      membersOf(record, path.node).flatMap(constantsOf),
    );
  }
  if (path.isIdentifier()) {
    const declaration = path.scope.getBinding(path.node.name)?.path;
    const isConstant =
      declaration?.isVariableDeclarator() &&
      t.isIdentifier(declaration.node.id) &&
      t.isVariableDeclaration(declaration.parent, { kind: 'const' });
    // Goes on from the constant's value, which may itself be a choice, a table or another
    // constant.
    if (isConstant) return constantsOf(declaration.get('init') as NodePath);
  }
  // Anything else, such as a parameter or an imported name, is returned unresolved and refused by
  // the caller that needs a literal or a record.
  return [path];
}

function membersOf(record: NodePath, { property, computed }: t.MemberExpression): NodePath[] {
  // The index isn't looked at: every element may be the text.
  if (record.isArrayExpression()) return record.get('elements') as NodePath[];
  if (!record.isObjectExpression()) throw notConstant(record);
  // False for `texts[key]`, where the name is known only at run time; then all values are taken.
  const name = t.isStringLiteral(property)
    ? property.value
    : !computed && t.isIdentifier(property) && property.name;
  return Object.entries(valuesOf(record)).flatMap(([key, value]) => (!name || key === name ? [value] : []));
}

function valuesOf(record: NodePath<t.ObjectExpression>): Record<string, NodePath> {
  return Object.fromEntries(
    record.get('properties').map((property) => {
      // A spread, a method or a computed key makes the whole record unreadable, since its keys or
      // values can't be told from the source.
      if (!property.isObjectProperty() || property.node.computed) throw notConstant(record);
      const { key } = property.node;
      return [t.isIdentifier(key) ? key.name : String((key as t.StringLiteral).value), property.get('value')];
    }),
  );
}

function plural(record: NodePath<t.ObjectExpression>): PluralText {
  const forms = Object.entries(valuesOf(record)).map(([form, value]) => [
    form,
    string(constantsOf(value)[0]),
  ]);
  // The order is compared too, so `{ one, other, zero }` is refused although no form is missing.
  if (forms.map(([form]) => form).join() === 'other,zero,one') return Object.fromEntries(forms);
  throw new Problem(record.node, 'The forms of a plural text are `other`, `zero` and `one`, in this order.');
}

function string(path: NodePath | undefined): string {
  if (path?.isStringLiteral()) {
    // The raw source is tested, since the value is the same for an escape and for the bare
    // character. Only the bare one appears in `raw` as itself.
    if (!/[\u00a0\u200b]/.test(String(path.node.extra?.raw))) return path.node.value;
    throw new Problem(path.node, 'Write invisible characters as escapes: \\u200b, \\u00a0.');
  }
  const quasi = path?.isTemplateLiteral() && path.node.expressions.length === 0 && path.node.quasis[0];
  // A template without `${}` is as constant as a quoted text; `cooked` is its text with the
  // escapes resolved.
  if (quasi) return quasi.value.cooked ?? '';
  throw notConstant(path);
}

/**
 * Returns the problem for the caller to throw, so that TypeScript sees the branch end there and
 * narrows the type after it.
 */
function notConstant(path: NodePath | undefined): Problem {
  return new Problem(
    path?.node ?? t.nullLiteral(),
    'A looked-up text is a literal or a constant of its own module.',
  );
}
