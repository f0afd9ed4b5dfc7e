// The phones' JavaScript engine has these beside ES2022, and no others: `tsconfig.phones.json` finds what it lacks.
interface ReadonlyArray<T> {
  findLast<S extends T>(fits: (item: T, index: number, all: readonly T[]) => item is S): S | undefined;
  findLast(fits: (item: T, index: number, all: readonly T[]) => unknown): T | undefined;
  findLastIndex(fits: (item: T, index: number, all: readonly T[]) => unknown): number;
  toReversed(): T[];
}
interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex' | 'toReversed'> {}
