import { slotOf } from './assessment';

test.each([
  // Exactly on a threshold belongs below it; what is computed is not rounded
  [18, 45, 40, 70, 1],
  [30, 45, 40, 70, 2],
  [32, 45, 40, 70, 3],
  [7, 100, 7, 70, 2],
  [18, 45, ' 40 ', '70', 1],
  [0, 45, '', 70, 1],
  [18, 45, undefined, undefined, 3],
  [18, 45, 'forty', 70, 2],
  [30, 45, 70, 40, 1],
])(
  '%i of %i points, with thresholds %s and %s: slot %i',
  (sum, total, slot_1_percentage, slot_2_percentage, slot) => {
    expect(slotOf({ sum, total }, { general_info: { slot_1_percentage, slot_2_percentage } })).toBe(slot);
  },
);
