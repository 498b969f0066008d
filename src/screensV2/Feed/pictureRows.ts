type Row = {
  indexes: number[];
  /** The width of each picture, and its height unless it is shown whole. */
  size: number;
  isWhole?: boolean;
};

/** How a post lays out its pictures in a window of this width: whole ones and squares, 5 points apart. */
export function pictureRows(count: number, width: number): Row[] {
  const whole: Row = { indexes: [0], size: width - 22, isWhole: true };
  const pair = (first: number): Row => ({ indexes: [first, first + 1], size: (width - 27) / 2 });
  switch (count) {
    case 0:
      return [];
    case 1:
      return [whole];
    case 2:
      return [pair(0)];
    case 3:
      return [whole, pair(1)];
    case 4:
      return [pair(0), pair(2)];
    default:
      return [pair(0), { indexes: [2, 3, 4], size: (width - 32) / 3 }];
  }
}
