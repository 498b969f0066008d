/** The phones' script engine knows the newer ways to change a copy of a list, except this one. */
if (!('toSorted' in Array.prototype))
  Object.defineProperty(Array.prototype, 'toSorted', {
    value: function toSorted<Row>(this: Row[], compare?: (one: Row, other: Row) => number) {
      return Array.from(this).sort(compare);
    },
    configurable: true,
    writable: true,
  });
