/** Every element of b is in a. */
export const isSuperset = <T>(a: readonly T[], b: readonly T[]) => b.every((element) => a.includes(element));

export const getElementsThatAreNotInBothArrays = <T>(a: readonly T[], b: readonly T[]) => [
  ...a.filter((element) => !b.includes(element)),
  ...b.filter((element) => !a.includes(element)),
];

export const getUniqueElementsFromArray = <T>(list: readonly T[]) => [...new Set(list)];

export const doesEntityHaveEveryRequiredComponentType = <T>(required: readonly T[], present: readonly T[]) =>
  isSuperset(present, required);

export const doesEntityNoLongerHaveEveryRequiredComponentType = <T>(
  required: readonly T[],
  removed: readonly T[],
) => removed.some((type) => required.includes(type));
