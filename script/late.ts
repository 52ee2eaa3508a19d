/**
 * Refuses what would act when an answer comes late: a page moved or a dialog opened after an `await` outside of
 * `here(…)`, a handler that hides its promise from its control, and a failure told by hand. `src/core/errand.ts` has
 * the right way.
 */
import { globSync, readFileSync } from "node:fs";
import { type ParserOptions, parse } from "@babel/parser";
import type { Node } from "@babel/types";

const MOVES = /^(push|redirect|follow|navigate|replace|leave|goBack|pop|popTo\w+|switchTab)$/;
const OPENS = /^(routeTo|closeModal|(show(?!Toast|Failure)|open)[A-Z]\w*)$/;
/** What waits for the learner on the page, and closes with it. */
const DIALOGS = /^show(Confirm|Alert|NoTitleAlert)$/;
/** The mechanisms themselves, and paying, which leaves for another app and comes back. */
const SPECIAL = ["src/core/**", "src/features/pay/{payment,middle}/**"];
/** Who tells of a failure. An answering page keeps its answers, and of several pressed lessons the last one counts. */
const TELLS =
  /^src\/(ui\/kit\/usePress|ui\/states\/LoadedView|ui\/list\/PagedList|ui\/question\/store\/\w+|school\/study\/mayPlay)\./;

const refusals: string[] = [];

function check(file: string): void {
  const options: ParserOptions = { sourceType: "module", plugins: ["typescript", "jsx"] };
  const refuse = (node: Node, reason: string) =>
    refusals.push(`${file}:${node.loc?.start.line}: ${reason}`);

  /** Goes through the code in its order; gives whether an `await` stood in it. */
  function walk(node: Node, isLate: boolean): boolean {
    switch (node.type) {
      case "FunctionDeclaration":
      case "FunctionExpression":
      case "ArrowFunctionExpression":
      case "ObjectMethod":
      case "ClassMethod":
        walkParts(node, false);
        return isLate;
      case "AwaitExpression": {
        walkParts(node, isLate);
        const { argument } = node;
        return (
          isLate || argument.type !== "CallExpression" || !DIALOGS.test(nameOf(argument.callee))
        );
      }
      case "CallExpression": {
        const { callee } = node;
        const name = nameOf(callee);
        if (name === "here") return isLate;
        if (name === "then" || name === "finally") {
          walk(callee, isLate);
          for (const work of node.arguments) walkParts(work, true);
          return isLate;
        }
        const known = callee.type === "Identifier" ? OPENS : isRouter(callee) ? MOVES : undefined;
        if (isLate && known?.test(name))
          refuse(node, `${name} after an await belongs into here(…)`);
        break;
      }
      case "Identifier":
        if (node.name === "showFailure" && !TELLS.test(file))
          refuse(node, "an errand tells of its failure by itself");
        break;
      case "JSXAttribute":
        if (/^on[A-Z]/.test(String(node.name.name)) && hidesPromise(node.value))
          refuse(node, "a handler returns its promise, so that its control shows that it is busy");
    }
    return walkParts(node, isLate);
  }

  function walkParts(node: Node, isLate: boolean): boolean {
    let late = isLate;
    for (const part of Object.values(node).flat()) if (isNode(part)) late = walk(part, late);
    return late;
  }

  walk(parse(readFileSync(file, "utf8"), options).program, false);
}

const isNode = (value: unknown): value is Node =>
  typeof value === "object" && value !== null && "type" in value && "start" in value;

function nameOf(node: Node): string {
  if (node.type === "Identifier") return node.name;
  return node.type === "MemberExpression" ? nameOf(node.property) : "";
}

const isRouter = (callee: Node) =>
  callee.type === "MemberExpression" && nameOf(callee.object) === "globalRouter";

function hidesPromise(value: Node | null | undefined): boolean {
  if (value?.type !== "JSXExpressionContainer") return false;
  const { expression } = value;
  return (
    expression.type === "ArrowFunctionExpression" &&
    expression.body.type === "UnaryExpression" &&
    expression.body.operator === "void"
  );
}

const exclude = ["**/*.test.*", "**/test[A-Z]*", ...SPECIAL];
for (const file of globSync("src/**/*.{ts,tsx}", { exclude })) check(file);

for (const refusal of refusals) console.error(refusal);
if (refusals.length > 0) process.exitCode = 1;
