const keys = new WeakMap<object, string>();
let last = 0;

/** A row's own key, which it keeps when the list is sorted. Neither names nor ids tell all rows apart. */
export function rowKey(row: object) {
  let key = keys.get(row);
  if (!key) keys.set(row, (key = String(++last)));
  return key;
}
