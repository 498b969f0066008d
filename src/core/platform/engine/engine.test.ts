test('an engine without toSorted gets one that leaves the list as it is', () => {
  const own = Object.getOwnPropertyDescriptor(Array.prototype, 'toSorted')!;
  Reflect.deleteProperty(Array.prototype, 'toSorted');
  try {
    jest.requireActual('./index');
    const list = [3, 1, 2];
    expect(list.toSorted((one, other) => other - one)).toEqual([3, 2, 1]);
    expect(list).toEqual([3, 1, 2]);
    expect(Object.keys([])).toEqual([]);
  } finally {
    Object.defineProperty(Array.prototype, 'toSorted', own);
  }
});
