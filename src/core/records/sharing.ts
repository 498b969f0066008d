const minute = 60_000;

/**
 * Holds on to what stays the same of a record that is loaded again and again (see `sharing`). After a minute all of it is
 * new: what is drawn from it may go by the clock, too, as a lesson that opens tomorrow.
 */
export function makeSharing() {
  let since = Date.now();
  return <Value>(before: unknown, now: Value): Value => {
    if (Date.now() - since < minute) return sharing(before, now);
    since = Date.now();
    return now;
  };
}

const isPlain = (value: unknown): value is Record<string, unknown> =>
  Object.prototype.toString.call(value) === '[object Object]';

/**
 * What has come anew, with every part that is as it was before in its place: a screen draws only what differs. Where
 * records stand in a list, the one with the same id is the earlier one.
 */
export function sharing<Value>(before: unknown, now: Value): Value {
  if (before === now) return now;
  if (Array.isArray(before) && Array.isArray(now)) {
    const known = new Map(before.flatMap(one => (isPlain(one) && one['_id'] ? [[one['_id'], one]] : [])));
    const next = now.map((one, i) =>
      sharing(isPlain(one) && one['_id'] ? known.get(one['_id']) : before[i], one),
    );
    return (isEqual(before, next) ? before : next) as Value;
  }
  if (!isPlain(before) || !isPlain(now)) return now;
  const names = Object.keys(now);
  const next = names.map(name => sharing(before[name], now[name]));
  const isKnown =
    names.length === Object.keys(before).length &&
    names.every((name, i) => name in before && before[name] === next[i]);
  return (isKnown ? before : Object.fromEntries(names.map((name, i) => [name, next[i]]))) as Value;
}

const isEqual = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((part, i) => part === other[i]);
