/** 0 and false are set. */
export const isUnset = (value: unknown): value is undefined | null | '' => value == null || value === '';
export const isSet = <T>(value: T): value is Exclude<NonNullable<T>, ''> => !isUnset(value);
export const defaultTo = <T, F>(value: T, fallback: F) => (isSet(value) ? value : fallback);
