/**
 * Refuses what would act when an answer comes late: a page moved or a dialog opened after an `await` outside of
 * `here(…)`, a handler that hides its promise from its control, a failure told by hand, a request past the HTTP client,
 * the button of a form that hasn't come, and code that may be gone when it is needed. `src/core/errand.ts` has the right
 * way.
 */
import { existsSync, globSync, readFileSync } from "node:fs";
import { type ParserOptions, parse } from "@babel/parser";
import type { Node } from "@babel/types";

const MOVES = /^(push|redirect|follow|navigate|replace|leave|goBack|pop|popTo\w+|switchTab)$/;
const OPENS = /^(routeTo|closeModal|(show(?!Toast|Failure)|open)[A-Z]\w*)$/;
/** They close with their page, so whoever has answered one is still there. */
const DIALOGS = /^show(Confirm|Alert|NoTitleAlert)$/;
/** They call what they are given only later. */
const LATER = /^(then|catch|finally|setTimeout)$/;
/** They look themselves whether the learner is still there. */
const WAITS = /^(here|whenFree)$/;
/** It may act late, since it moves only the sign-in's own pages. */
const GUARDED = /^closeLogin$/;
/** The mechanisms themselves, what starts the app, and paying, which leaves for another app and comes back. */
const SPECIAL = /^src\/(core|shell|features\/pay\/(payment|middle))\//;
/** They have their own rule: of several lessons pressed, the last one plays. */
const PLAYS = /^src\/features\/(study\/detail\/playGate|course\/detail\/pressLesson)\./;
/** They may tell of a failure by hand. */
const TELLS =
  /^src\/(ui\/kit\/usePress|ui\/states\/LoadedView|ui\/list\/PagedList|ui\/question\/store\/\w+|school\/study\/mayPlay)\./;
/** They fetch code before a new version of the app has taken it away from an open page. */
const BRINGS = /^(onDemand|inTime|lazyScreen|lazyCard)$/;
/** It asks QQ, not the school, whose token it has. */
const FETCHES = /^src\/school\/login\/OauthLoginHandler\./;

const isNode = (value: unknown): value is Node =>
  typeof value === "object" && value !== null && "type" in value && "start" in value;

const partsOf = (node: Node): Node[] => Object.values(node).flat().filter(isNode);

function nameOf(node: Node): string {
  if (node.type === "Identifier") return node.name;
  return node.type === "MemberExpression" ? nameOf(node.property) : "";
}

const isFunction = (node: Node) => /Function|^(Object|Class)Method$/.test(node.type);

/**
 * `globalRouter.push`, `routeTo`, or a function of ours that does either at once. Functions that the file gets from outside
 * go by their names, as `OPENS` has them.
 */
function acts(callee: Node): boolean {
  const name = nameOf(callee);
  if (GUARDED.test(name)) return false;
  if (callee.type === "Identifier") return moves(name) || (!own.has(name) && OPENS.test(name));
  if (callee.type !== "MemberExpression") return false;
  const owner = callee.object.type === "ThisExpression" ? "this" : nameOf(callee.object);
  return owner === "globalRouter" ? MOVES.test(name) : moves(`${owner}.${name}`);
}

/** Whether the function moves a page before it waits for anything. */
function movesAtOnce(work: Node): boolean {
  let isOver = false;
  const search = (node: Node): boolean => {
    if (isOver || (node !== work && isFunction(node))) return false;
    if (node.type === "CallExpression") {
      if (WAITS.test(nameOf(node.callee))) return false;
      if (acts(node.callee)) return true;
    }
    const found = partsOf(node).some(search);
    if (node.type === "AwaitExpression") isOver = true;
    return found;
  };
  return search(work);
}

/** Functions by their names, such as `toOrder` or `PlayerHelper.play`. */
type Functions = Map<string, Node[]>;
const exported: Functions = new Map();
/** Those of the file that is being checked. */
let own: Functions = new Map();
const movers = new Set<Node>();

const moves = (name: string): boolean =>
  (own.get(name) ?? exported.get(name) ?? []).some((work) => movers.has(work));

function note(functions: Functions, name: string, work?: Node | null): void {
  if (work && isFunction(work)) functions.set(name, [...(functions.get(name) ?? []), work]);
  if (work?.type !== "ObjectExpression") return;
  for (const method of work.properties)
    if (method.type !== "SpreadElement")
      note(functions, `${name}.${nameOf(method.key)}`, "value" in method ? method.value : method);
}

function noteDeclared(functions: Functions, node: Node): void {
  if (node.type === "FunctionDeclaration" && node.id) note(functions, node.id.name, node);
  if (node.type === "VariableDeclaration")
    for (const { id, init } of node.declarations) note(functions, nameOf(id as Node), init);
  if (node.type === "ClassMethod") note(functions, `this.${nameOf(node.key)}`, node);
  if (node.type === "ClassProperty") note(functions, `this.${nameOf(node.key)}`, node.value);
}

function noteAll(functions: Functions, node: Node): Functions {
  noteDeclared(functions, node);
  for (const part of partsOf(node)) noteAll(functions, part);
  return functions;
}

const options: ParserOptions = { sourceType: "module", plugins: ["typescript", "jsx"] };
const exclude = ["**/*.test.*", "**/test[A-Z]*"];
const files = globSync("src/**/*.{ts,tsx}", { exclude }).map((file) => {
  const { program } = parse(readFileSync(file, "utf8"), options);
  for (const node of program.body)
    if (node.type === "ExportNamedDeclaration" && node.declaration)
      noteDeclared(exported, node.declaration);
  return { file, program, functions: noteAll(new Map(), program) };
});

// A function that calls a mover is one itself, so this goes on until none is found.
for (let before = -1; movers.size > before; ) {
  before = movers.size;
  for (const { functions } of files) {
    own = functions;
    for (const work of [...functions.values()].flat()) if (movesAtOnce(work)) movers.add(work);
  }
}

const refusals: string[] = [];

function check(file: string, program: Node): void {
  const refuse = (node: Node, reason: string) =>
    refusals.push(`${file}:${node.loc?.start.line}: ${reason}`);

  /** Goes through the code in its order; gives whether an `await` stood in it. */
  function walk(node: Node, isLate: boolean): boolean {
    if (isFunction(node)) {
      walkParts(node, false);
      return isLate;
    }
    switch (node.type) {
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
        if (WAITS.test(name) || BRINGS.test(name)) return isLate;
        if (callee.type === "Import" && !existsSync(file.replace(/\.tsx?$/, ".web.ts")))
          refuse(node, "a browser gets late code by onDemand");
        if (name === "fetch" && callee.type === "Identifier" && !FETCHES.test(file))
          refuse(node, "requests go through Http");
        let isOver = walk(callee, isLate);
        // A function among the arguments runs at once, or when the call has ended.
        for (const work of node.arguments)
          if (isFunction(work)) walkParts(work, isOver || LATER.test(name));
          else isOver = walk(work, isOver);
        const late: Node[] = LATER.test(name) ? node.arguments.filter(acts) : [];
        if (isOver && acts(callee)) late.push(callee);
        if (!PLAYS.test(file))
          for (const act of late)
            refuse(
              node,
              `${nameOf(act)} after an await belongs into here(…), as src/core/errand.ts shows`,
            );
        return isOver;
      }
      case "Identifier":
        if (node.name === "showFailure" && !TELLS.test(file))
          refuse(node, "an errand tells of its failure by itself");
        break;
      case "JSXAttribute":
        if (/^on[A-Z]/.test(String(node.name.name)) && hidesPromise(node.value))
          refuse(node, "a handler returns its promise, so that its control shows that it is busy");
        break;
      case "JSXElement":
      case "JSXFragment":
        if (node.children.some(isButton) && node.children.some(hasForm))
          refuse(node, "a form's button stands in its LoadedView, and comes with the form");
    }
    return walkParts(node, isLate);
  }

  function walkParts(node: Node, isLate: boolean): boolean {
    let late = isLate;
    for (const part of partsOf(node)) late = walk(part, late);
    return late;
  }

  walk(program, false);
}

function hidesPromise(value: Node | null | undefined): boolean {
  if (value?.type !== "JSXExpressionContainer") return false;
  const { expression } = value;
  if (expression.type !== "ArrowFunctionExpression") return false;
  const { body } = expression;
  const last = body.type === "BlockStatement" ? body.body.at(-1) : body;
  const result = last?.type === "ExpressionStatement" ? last.expression : last;
  return result?.type === "UnaryExpression" && result.operator === "void";
}

const propsOf = (node: Node, name: string): string[] | undefined => {
  if (node.type !== "JSXElement" || textOf(node.openingElement.name) !== name) return undefined;
  return node.openingElement.attributes.map((prop) => ("name" in prop ? textOf(prop.name) : ""));
};

const textOf = (name: Node) => (name.type === "JSXIdentifier" ? name.name : "");

const isButton = (node: Node) => propsOf(node, "FooterButton") !== undefined;

/** A part of a form that may be missing says so in a view of its own. */
function hasForm(node: Node): boolean {
  const props = propsOf(node, "LoadedView");
  if (props) return props.includes("isForm") && !props.includes("failedView");
  return partsOf(node).some(hasForm);
}

for (const { file, program, functions } of files) {
  own = functions;
  if (!SPECIAL.test(file)) check(file, program);
}

for (const refusal of refusals) console.error(refusal);
if (refusals.length > 0) process.exitCode = 1;
