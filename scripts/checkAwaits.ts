/*
 * Finds statements whose value is a promise that nobody waits for, prints where they are and ends
 * with exit code 1 if there are any. The syntax tree first yields the statements that do not deal
 * with their value, and the type checker then keeps those that give a promise. `await load()` and
 * `void load()` pass the first step but drop out at the second, as their types have no `then`.
 */
import { relative, resolve } from 'node:path';
import {
  type Expression,
  isBinaryExpression,
  isCallExpression,
  isExpressionStatement,
  isPropertyAccessExpression,
  type Node,
} from 'typescript/ast';
import { API, type Type } from 'typescript/sync';

// Biome's rule shows a forgotten `await` in the editor, but does not know what packages and longer chains give. The compiler does.

const isPromise = (type: Type): boolean =>
  type.isUnionType()
    ? type.getTypes().some(isPromise)
    : type.isObjectType() && type.getProperty('then') !== undefined;

/** Whether the value is kept, or somebody hears of a failure: by `.catch(…)`, or by `.then(…)` with two functions. */
function isSeenTo(expression: Expression): boolean {
  // An assignment keeps the value. With `ready && load()` nothing is kept, so its type decides.
  if (isBinaryExpression(expression)) return expression.operatorToken.getText().endsWith('=');
  if (!isCallExpression(expression) || !isPropertyAccessExpression(expression.expression)) return false;
  const { expression: promise, name } = expression.expression;
  // `finally` passes a failure on, so what stands before it counts:
  // `load().catch(report).finally(stop)` is seen to, `load().finally(stop)` is not.
  if (name.text === 'finally') return isSeenTo(promise);
  return name.text === 'catch' || (name.text === 'then' && expression.arguments.length === 2);
}

function statementsIn(node: Node): Expression[] {
  const found: Expression[] = [];
  const visit = (inner: Node) => {
    if (isExpressionStatement(inner) && !isSeenTo(inner.expression)) found.push(inner.expression);
    // Goes on into statements already found, as a callback among their arguments can hold
    // statements of its own.
    inner.forEachChild(visit);
  };
  visit(node);
  return found;
}

function findForgotten(): string[] {
  const api = new API();
  const [project] = api.createSnapshot({ openProjects: [resolve('tsconfig.json')] }).getProjects();
  if (!project) throw new Error('The compiler has opened no project.');
  const { program, checker } = project;

  const forgotten = program.getSourceFileNames().flatMap((name) => {
    const file = name.includes('/node_modules/') ? undefined : program.getSourceFile(name);
    const statements = file ? statementsIn(file) : [];
    // Asked for all statements of a file at once; the types come back in the same order, so the
    // index pairs them.
    const types = statements.length > 0 ? checker.getTypeAtLocation(statements) : [];
    return statements
      .filter((_, index) => types[index] && isPromise(types[index]))
      .map((statement) => {
        // Lines are counted from 0 here and from 1 in editors, hence the `+ 1` below.
        const { line = 0 } = file?.getLineAndCharacterOfPosition(statement.getStart()) ?? {};
        return `${relative('.', name)}:${line + 1}: nobody waits for this promise: give it \`await\`, or \`void\` if that is meant`;
      });
  });
  api.close();
  return forgotten;
}

const forgotten = findForgotten();
if (forgotten.length > 0) {
  console.error(forgotten.join('\n'));
  process.exit(1);
}
