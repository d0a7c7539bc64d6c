/*
 * Holds the picker items for birthday and gender, whose values are numbers written as strings.
 */
import { range } from 'es-toolkit/math/range';
import type { PickerItem } from '@/platform/picker/types';

/**
 * Values count up from `first`: March has index 2, so with a first value of 1 it gets "3". Moving
 * a label therefore changes its code.
 */
const numbered = (labels: string[], first: number): PickerItem[] =>
  labels.map((label, index) => ({ label, value: String(first + index) }));

export const Months = numbered(
  [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  1,
);

/**
 * The end of `range` is left out, so the days run from 1 to 31. Day 7 is labelled "07" but has the
 * value "7".
 */
export const Days = numbered(
  range(1, 32).map((day) => String(day).padStart(2, '0')),
  1,
);

/** In the order of the backend's codes. */
export const Genders = numbered(
  [
    'Undefined',
    'Male',
    'Female',
    'Gender',
    'Transgender',
    'Non-binary',
    "I don't identify with these options",
    'I prefer not to say',
    'Custom',
  ],
  0,
);
