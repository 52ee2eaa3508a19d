import { _getGlobalState, createAtom } from "mobx";

/**
 * The school's settings may come later than a page. What reads them while it is drawn must be an observer, or it would
 * never show them. Every test that opens the app fails where a component isn't.
 */

const blind = new Set<string>();

interface Atom {
  name_: string;
  reportObserved(): boolean;
}

const atoms: Atom = Object.getPrototypeOf(createAtom("any"));
const { reportObserved } = atoms;
atoms.reportObserved = function (this: Atom) {
  const isSetting = this.name_.startsWith("ConfigStore");
  if (isSetting && !_getGlobalState().trackingDerivation) noteComponent();
  return reportObserved.call(this);
};

function noteComponent(): void {
  const calls = (new Error().stack ?? "").split("\n");
  const drawing = calls.findIndex((call) => call.includes("renderWithHooks"));
  const component = calls.slice(0, drawing).findLast((call) => call.includes("/src/"));
  if (drawing !== -1 && component) blind.add(component.trim());
}

afterEach(() => {
  const found = [...blind];
  blind.clear();
  expect(found).toEqual([]);
});
