/*
 * Describes the menu as plain data: departments hold named groups, groups hold shelves, and
 * shelves hold the lines sold there. placedLines walks that tree and flattens it into lines that
 * know their division, product class and category id. The names are therefore more than labels,
 * because shelf and group names are turned into ids in kebab case, and the hand-written plans
 * spell some of those ids out. Renaming a shelf moves its category away from such plans.
 */
import type { Division } from '@/sandbox/catalogue/types';
import type { Garment } from '@/sandbox/images/types';
import type { FabricName } from './fabrics';

/** A family of products: every cut in every fabric. */
interface Line {
  /**
   * Besides the picture and copy, this decides the sizes: sizesOf tests it before most other
   * things.
   */
  garment: Garment;
  /**
   * In whole dollars, one price for all fabrics and cuts of the line. A cut that costs more needs
   * a line of its own.
   */
  price: number;
  /**
   * Four fabrics and four cuts, as in the men's polo line, make 16 pairings, so one more fabric
   * there adds four.
   */
  fabrics: FabricName[];
  cuts: string[];
}

/** A category at the end of the menu, with the lines that fill it. */
export interface Shelf {
  /**
   * Serves as the product class and, in kebab case, as the end of the category id: "Polo Shirts"
   * under men gives men-polo-shirts.
   */
  name: string;
  /**
   * One shelf may mix garments at different prices, as the sweater shelves do with cardigans.
   */
  lines: Line[];
}

export interface Department {
  /**
   * The prefix of every group and shelf id. shelfId compares it with "kids", so that id cannot
   * change alone.
   */
  id: string;
  name: string;
  /**
   * Can differ from the name: Kids has the division Children, which is the value sizesOf tests.
   */
  division: Division;
  /**
   * Keyed by the group's name. Outside kids the group is left out of the shelf id, so a shelf name
   * must not occur twice within a department, even in different groups.
   */
  groups: Record<string, Shelf[]>;
}

/**
 * The cuts come last as a rest parameter, so a line reads as garment, price, fabrics and then any
 * number of names.
 */
const line = (garment: Garment, price: number, fabrics: FabricName[], ...cuts: string[]): Line => ({
  garment,
  price,
  fabrics,
  cuts,
});
const shelf = (name: string, ...lines: Line[]): Shelf => ({ name, lines });

/**
 * Shared by polos and T-shirts in three departments. A line that needs one more fabric spreads the
 * list into a new array, which leaves the shared one as it is.
 */
const JERSEYS: FabricName[] = ['Cotton Mesh', 'Pima Cotton', 'Breton-Stripe'];
/**
 * The men's, women's and boys' shirts all use this list, so a fabric added here widens all three.
 */
const SHIRTINGS: FabricName[] = ['Oxford', 'Striped Poplin', 'Gingham', 'Plaid Flannel', 'Linen'];
/**
 * For the adults' sweaters and cardigans; the children's knitwear names its own, shorter lists.
 */
const KNITS: FabricName[] = ['Cable-Knit', 'Aran Wool', 'Merino', 'Cashmere', 'Rib-Knit'];
/**
 * Both blazer lines draw on this, the men's with Linen added.
 */
const SUITINGS: FabricName[] = ['Wool Twill', 'Herringbone', 'Tartan', 'Corduroy'];
const DENIMS: FabricName[] = ['Selvedge', 'Washed Denim'];
/**
 * Covers shoes as well as the women's bags, so an addition reaches both.
 */
const LEATHERS: FabricName[] = ['Calfskin', 'Suede'];

/**
 * Men's trousers and jeans come in waists and lengths under sizesOf: 4 waists by 3 lengths make 12
 * sizings for each colour. Several of the hand-picked products carry the category ids of these
 * shelves, such as men-coats-jackets.
 */
const men: Department = {
  id: 'men',
  name: 'Men',
  division: 'Men',
  groups: {
    Clothing: [
      shelf(
        'Polo Shirts',
        line('polo', 110, [...JERSEYS, 'Linen'], 'Polo Shirt', 'Tennis Polo', 'Club Polo', 'Golf Polo'),
      ),
      shelf(
        'Shirts',
        line('shirt', 125, SHIRTINGS, 'Button-Down Shirt', 'Estate Shirt', 'Workshirt', 'Sport Shirt'),
      ),
      shelf(
        'Sweaters',
        line('sweater', 148, KNITS, 'Crewneck Sweater', 'Fisherman Sweater', 'Harbor Sweater'),
        line('cardigan', 198, KNITS, 'Library Cardigan'),
      ),
      shelf(
        'T-Shirts & Sweatshirts',
        line('tee', 55, JERSEYS, 'Crewneck T-Shirt', 'Weekend T-Shirt'),
        line('hoodie', 138, ['Fleece', 'Cashmere'], 'Hoodie', 'Boathouse Hoodie'),
      ),
      shelf('Blazers', line('blazer', 498, [...SUITINGS, 'Linen'], 'Sport Coat', 'Club Blazer')),
      shelf(
        'Coats & Jackets',
        line('coat', 698, ['Wool Twill', 'Herringbone', 'Cashmere'], 'Topcoat', 'Officer’s Coat'),
        line('jacket', 248, ['Washed Denim', 'Corduroy', 'Suede'], 'Trucker Jacket', 'Ranch Jacket'),
      ),
      shelf(
        'Pants & Shorts',
        line(
          'trousers',
          168,
          ['Chino', 'Wool Twill', 'Corduroy', 'Linen'],
          'Flat-Front Pant',
          'Pleated Trouser',
        ),
        line('shorts', 98, ['Chino', 'Linen', 'Gingham'], 'Deck Short'),
      ),
      shelf('Jeans', line('jeans', 148, DENIMS, 'Slim Jean', 'Straight Jean', 'Relaxed Jean')),
    ],
    Shoes: [
      shelf('Loafers', line('loafer', 295, LEATHERS, 'Penny Loafer', 'Town Loafer')),
      shelf('Sneakers', line('sneaker', 148, [...LEATHERS, 'Canvas'], 'Court Sneaker', 'Deck Sneaker')),
    ],
    Accessories: [
      shelf('Hats', line('cap', 59, ['Chino', 'Corduroy', 'Wool Twill'], 'Ball Cap')),
      shelf(
        'Ties & Scarves',
        line('tie', 95, ['Silk', 'Polka-Dot', 'Tartan'], 'Tie'),
        line('scarf', 98, ['Cashmere', 'Tartan', 'Rib-Knit'], 'Scarf'),
      ),
      shelf('Bags', line('tote', 348, ['Calfskin', 'Canvas'], 'Weekend Tote')),
    ],
  },
};

/**
 * The garment decides between two size runs here: dresses, gowns, skirts, blazers, trousers and
 * jeans are numbered 2 to 12, while sweaters, shirts, tees and coats run from XS to XL.
 */
const women: Department = {
  id: 'women',
  name: 'Women',
  division: 'Women',
  groups: {
    Clothing: [
      shelf(
        'Dresses',
        line(
          'dress',
          268,
          ['Linen', 'Gingham', 'Polka-Dot', 'Striped Poplin', 'Tartan'],
          'Midi Dress',
          'Garden Dress',
          'Belted Dress',
        ),
        line('gown', 398, ['Silk', 'Polka-Dot'], 'Slip Dress', 'Evening Gown'),
      ),
      shelf(
        'Sweaters',
        line('sweater', 148, KNITS, 'Boyfriend Sweater', 'Coastal Pullover'),
        line('cardigan', 188, KNITS, 'V-Neck Cardigan'),
      ),
      shelf(
        'Shirts & Tops',
        line('shirt', 138, [...SHIRTINGS, 'Silk'], 'Relaxed Shirt', 'Studio Shirt'),
        line('polo', 98, JERSEYS, 'Slim Polo'),
        line('tee', 55, JERSEYS, 'Riviera Tee'),
      ),
      shelf('Blazers', line('blazer', 468, SUITINGS, 'Riding Blazer', 'Hacking Jacket')),
      shelf(
        'Coats & Jackets',
        line('coat', 648, ['Chino', 'Wool Twill', 'Cashmere'], 'Trench Coat', 'Belted Coat'),
        line('jacket', 228, ['Washed Denim', 'Suede'], 'Cropped Jacket'),
      ),
      shelf(
        'Skirts',
        line('skirt', 198, ['Tartan', 'Silk', 'Linen', 'Polka-Dot'], 'Pleated Skirt', 'Midi Skirt'),
      ),
      shelf(
        'Pants & Jeans',
        line('trousers', 188, ['Wool Twill', 'Linen', 'Chino'], 'High-Rise Pant'),
        line('jeans', 168, DENIMS, 'Boyfriend Jean', 'High-Rise Jean'),
      ),
    ],
    Shoes: [
      shelf('Loafers', line('loafer', 275, LEATHERS, 'Saddle Loafer', 'Gallery Loafer')),
      shelf('Sneakers', line('sneaker', 138, [...LEATHERS, 'Canvas'], 'Low-Top Sneaker')),
    ],
    Accessories: [
      shelf(
        'Handbags',
        line('satchel', 398, LEATHERS, 'Saddle Bag', 'Bridle Crossbody'),
        line('tote', 348, [...LEATHERS, 'Canvas'], 'Market Tote', 'City Tote'),
      ),
      shelf(
        'Hats & Scarves',
        line('scarf', 118, ['Cashmere', 'Tartan', 'Polka-Dot'], 'Fringed Wrap'),
        line('cap', 59, ['Chino', 'Linen'], 'Sun Cap'),
      ),
    ],
  },
};

/**
 * Boys and Girls both have a shelf called Sweaters, which become kids-boys-sweaters and
 * kids-girls-sweaters. The word Baby matters as well: it puts "baby" into the category id, and
 * sizesOf looks for that to give sizes in months instead of 4 to 8.
 */
const kids: Department = {
  id: 'kids',
  name: 'Kids',
  division: 'Children',
  groups: {
    Boys: [
      shelf(
        'Shirts & Polos',
        line('polo', 49, JERSEYS, 'Schoolyard Polo'),
        line('shirt', 59, SHIRTINGS, 'Prep Shirt'),
      ),
      shelf(
        'Sweaters',
        line('sweater', 79, ['Cable-Knit', 'Merino'], 'Camp Sweater'),
        line('hoodie', 65, ['Fleece'], 'Team Hoodie'),
      ),
      shelf(
        'Pants & Shorts',
        line('shorts', 49, ['Chino', 'Linen'], 'Play Short'),
        line('jeans', 59, DENIMS, 'Adventure Jean'),
      ),
    ],
    Girls: [
      shelf(
        'Dresses & Skirts',
        line('dress', 79, ['Gingham', 'Polka-Dot', 'Linen'], 'Party Dress', 'Picnic Dress'),
        line('skirt', 59, ['Tartan', 'Chino'], 'School Skirt'),
      ),
      shelf('Sweaters', line('cardigan', 69, ['Cable-Knit', 'Merino', 'Cashmere'], 'Sunday Cardigan')),
    ],
    Baby: [
      shelf('Tops', line('tee', 29, JERSEYS, 'First Tee')),
      shelf('Knitwear', line('cardigan', 59, ['Cable-Knit', 'Cashmere'], 'Heirloom Cardigan')),
    ],
  },
};

/**
 * The garments used here have size rules of their own: bed sizes for bedding, One Size for towels,
 * pillows and vases. A garment without such a rule would fall through to letter sizes.
 */
const home: Department = {
  id: 'home',
  name: 'Home',
  division: 'Home',
  groups: {
    'Bed & Bath': [
      shelf(
        'Bedding',
        line('bedding', 285, ['Sateen', 'Ticking-Stripe', 'Linen', 'Gingham'], 'Duvet Cover', 'Coverlet'),
      ),
      shelf(
        'Towels',
        line('towel', 65, ['Turkish Cotton', 'Breton-Stripe'], 'Beach Towel', 'Guest Towel Set'),
      ),
    ],
    Decor: [
      shelf(
        'Pillows',
        line(
          'pillow',
          145,
          ['Cable-Knit', 'Tartan', 'Linen', 'Herringbone'],
          'Throw Pillow',
          'Library Cushion',
        ),
      ),
      shelf('Vases', line('vase', 125, ['Stoneware'], 'Vase', 'Orchard Vase', 'Mantel Urn')),
    ],
  },
};

/**
 * placedLines follows the order of these keys, so men's lines come first and home's last.
 */
export const DEPARTMENTS = { men, women, kids, home };
