type AnyRecord = Record<string, unknown>;

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function isPlainObject(value: unknown): value is AnyRecord {
  if (!isObject(value) || Array.isArray(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

/** Copies every member, inherited ones too; with the flag set, a member that is null is deleted instead. */
export function copyProps<To extends object>(from: object, to: To, deletesNull = false): To {
  const target = to as AnyRecord;
  for (const name in from) {
    const value = (from as AnyRecord)[name];
    if (deletesNull && value === null) delete target[name];
    else target[name] = value;
  }
  return to;
}

function copyOf(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copyOf);
  return isPlainObject(value) ? mergeDeep({}, value) : value;
}

type AllOf<Each> = (Each extends unknown ? (one: Each) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Later sources win; plain records are merged member by member, lists are replaced by copies. */
export function mergeDeep<Target extends object, Sources extends readonly (object | null | undefined)[]>(
  target: Target,
  ...sources: Sources
): Target & AllOf<NonNullable<Sources[number]>> {
  const merged = target as AnyRecord;
  for (const source of sources) {
    for (const [name, value] of Object.entries(source ?? {})) {
      const old = Object.hasOwn(merged, name) ? merged[name] : undefined;
      merged[name] = isPlainObject(old) && isPlainObject(value) ? mergeDeep(old, value) : copyOf(value);
    }
  }
  return target as ReturnType<typeof mergeDeep<Target, Sources>>;
}
