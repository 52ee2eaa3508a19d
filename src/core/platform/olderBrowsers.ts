/** Phones from 2021 lack these, and the navigator and the app call them. */
const lacking: [owner: object, methods: object][] = [
  [
    Object,
    {
      // A property whose value is undefined still has a descriptor, so it counts as owned.
      hasOwn: (owner: object, name: PropertyKey) =>
        Object.getOwnPropertyDescriptor(owner, name) !== undefined,
    },
  ],
  [
    Array.prototype,
    {
      findLast<T>(this: T[], fits: (value: T, index: number, all: T[]) => unknown) {
        // Without a match the index is -1, and reading that gives undefined.
        return this[this.findLastIndex(fits)];
      },
      findLastIndex<T>(this: T[], fits: (value: T, index: number, all: T[]) => unknown) {
        let index = this.length - 1;
        // The bound is checked first, so an empty array never calls `fits` and gives -1.
        while (index >= 0 && !fits(this[index] as T, index, this)) index--;
        return index;
      },
    },
  ],
];

// Built-in methods stay as they are. Properties defined this way aren't enumerable, so `for...in`
// over an array doesn't list the added ones.
for (const [owner, methods] of lacking)
  for (const [name, value] of Object.entries(methods))
    if (!(name in owner))
      Object.defineProperty(owner, name, { value, writable: true, configurable: true });
