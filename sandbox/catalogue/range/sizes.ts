/*
 * Chooses the sizes of a garment by a chain of tests in which the first match wins, so the order
 * of the tests matters. The result holds one list, or two where there are lengths.
 */
import type { Division } from '@/sandbox/catalogue/types';
import type { Garment } from '@/sandbox/images/types';

export const LETTER_SIZES = ['XS', 'S', 'M', 'L', 'XL', 'XXL'];

const ONE_SIZE: Garment[] = ['cap', 'tote', 'satchel', 'scarf', 'tie', 'towel', 'pillow', 'vase'];
const WOMENS_NUMBERED: Garment[] = ['dress', 'gown', 'skirt', 'blazer', 'trousers', 'jeans'];

/** The primary sizes and, where a garment has them, its lengths. */
export function sizesOf(garment: Garment, division: Division, categoryId: string): [string[], string[]?] {
  // Comes first, so a cap is One Size in every division.
  if (ONE_SIZE.includes(garment)) return [['One Size']];
  if (garment === 'bedding') return [['Twin', 'Full/Queen', 'King']];
  if (garment === 'loafer' || garment === 'sneaker') {
    return [division === 'Men' ? ['8', '9', '10', '11', '12'] : ['6', '7', '8', '9', '10']];
  }
  // Has to precede the test for Children, which would otherwise give baby clothes 4 to 8.
  if (categoryId.includes('baby')) return [['3M', '6M', '12M', '18M']];
  if (division === 'Children') return [['4', '5', '6', '7', '8']];
  if (division === 'Women') {
    // slice drops XXL without touching the shared list.
    return [WOMENS_NUMBERED.includes(garment) ? ['2', '4', '6', '8', '10', '12'] : LETTER_SIZES.slice(0, -1)];
  }
  if (garment === 'trousers' || garment === 'jeans')
    return [
      ['30', '32', '34', '36'],
      ['30', '32', '34'],
    ];
  if (garment === 'shorts') return [['30', '32', '34', '36']];
  // Women's blazers have returned by now, so chest sizes with lengths are left for the rest.
  if (garment === 'blazer')
    return [
      ['38', '40', '42', '44'],
      ['Regular', 'Long'],
    ];
  return [LETTER_SIZES];
}
