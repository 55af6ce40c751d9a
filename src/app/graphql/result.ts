/** Ok with a value, or failed with the reason. */
export type Ok<T> = { isOk: true; value: T };
export type Failed<E> = { isOk: false; error: E };
export type Result<T, E> = Ok<T> | Failed<E>;

export const ok = <T>(value: T): Ok<T> => ({ isOk: true, value });
export const fail = <E>(error: E): Failed<E> => ({ isOk: false, error });
