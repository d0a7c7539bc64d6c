/*
 * Builds the category tree once, when the module loads, and answers lookups by id and by path.
 * Departments come from the range's own lines and shelves, while gifts, the sale and the second
 * brand's menu are written out here. The finished tree is flattened into a list, which feeds an id
 * map. Paths are found by climbing from a category through its parentId, so an id must be unique
 * in the whole tree.
 */
import { DEPARTMENTS, type Department } from './range/lines';
import { groupId, shelfId } from './range/shelves';
import type { Category } from './types';

function category(
  id: string,
  name: string,
  children: Category[] = [],
  custom: Category['custom'] = {},
): Category {
  // The custom values come after the defaults, so a caller can hide a category or replace the
  // empty form. Children are copied to receive their parentId; the root never gets one, and that
  // is what ends categoryPath.
  return {
    id,
    name,
    // The back office saves its form for another listing also when nobody has filled it in.
    custom: { c_showInMenu: true, c_mobileAlternativeURL: '{}', ...custom },
    children: children.map((child) => ({ ...child, parentId: id })),
  };
}

const quickFilterBy = (type: string) => ({
  c_enableQuickFilterForMobile: true,
  c_quickFilterTypeForMobile: JSON.stringify({ type }),
});
const gridBreakBy = (attribute: string) => ({ c_enableGridBreak: true, c_gridBreakByAttr: attribute });
const listsInstead = (parameters: Record<string, string>) => ({
  c_mobileAlternativeURL: JSON.stringify(parameters),
});

function department(source: Department, more: Category[] = []): Category {
  const groups = Object.entries(source.groups).map(([group, shelves]) =>
    category(
      groupId(source, group),
      group,
      shelves.map((shelf) =>
        category(
          shelfId(source, group, shelf),
          shelf.name,
          [],
          shelf.name === 'Sweaters' ? quickFilterBy('c_material') : {},
        ),
      ),
    ),
  );
  // The id must match the one that editsOf in merchandise.ts puts together, or new arrivals would
  // point to no category.
  const newArrivals = category(`${source.id}-new-arrivals`, 'New Arrivals', [], quickFilterBy('c_sfccClass'));
  return category(source.id, source.name, [newArrivals, ...groups, ...more]);
}

/** The second brand's menu is flat: each department, then all of it and its shelves. */
function tamselDepartment(source: Department, more: Category[] = []): Category {
  // These ids are a shelf's own id with a prefix, which is how merchandise finds the shelf's twin
  // here. Flattening loses the group, so the kids' shelves carry its name in front of their own.
  const shelves = Object.entries(source.groups).flatMap(([group, groupShelves]) =>
    groupShelves.map((shelf) =>
      category(
        `tamsel-app-${shelfId(source, group, shelf)}`,
        source.id === 'kids' ? `${group}: ${shelf.name}` : shelf.name,
      ),
    ),
  );
  return category(`tamsel-app-${source.id}`, source.name, [
    category(`${source.id}-shop-all`, 'Shop All'),
    ...shelves,
    ...more.map(({ id, name }) => category(`tamsel-app-${id}`, name)),
  ]);
}

const { men, women, kids, home } = DEPARTMENTS;

const homeGoods = [
  category('home-lighting', 'Lighting'),
  category('home-rugs', 'Rugs'),
  category('home-furniture', 'Furniture'),
];

const root = category('root', 'Storefront', [
  department(men, [
    category('men-icons', 'The Icons', [], gridBreakBy('sfccClass')),
    category(
      'men-linen',
      'The Linen Shop',
      [],
      listsInstead({ cgid: 'men-clothing', prefn1: 'c_material', prefv1: 'Linen' }),
    ),
  ]),
  department(women),
  department(kids),
  department(home, homeGoods),
  category('gifts', 'Gifts', [
    category('gifts-for-him', 'For Him'),
    category('gifts-for-her', 'For Her'),
    category('gifts-create-your-own', 'Create Your Own'),
    category('gifts-gift-cards', 'Gift Cards'),
    category('gifts-give-back', 'Give Back'),
  ]),
  category('sale', 'Sale', [], quickFilterBy('c_TamselDivision')),
  category('archive', 'The Archive'),
  category('web-exclusives', 'Web Exclusives', [], { c_showInMenu: false, c_isNotmobileAppCategory: true }),
  category(
    'tamsel-app',
    'Tamsel',
    [
      tamselDepartment(men),
      tamselDepartment(women),
      tamselDepartment(kids),
      tamselDepartment(home, homeGoods),
    ],
    { c_showInMenu: false },
  ),
]);

/**
 * Puts a parent before its children, depth first. The catalogue test compares a filtered part of
 * this list in order, so moving entries in the tree can matter there.
 */
const withDescendants = (parent: Category): Category[] => [
  parent,
  ...parent.children.flatMap(withDescendants),
];

export const categories = withDescendants(root);

const byId = new Map(categories.map((entry) => [entry.id, entry]));

export const findCategory = (id: string) => byId.get(id);

/** The way from the top of the menu down to the category, without the root. */
export function categoryPath(id: string): Category[] {
  // An unknown id and the root both give an empty path. For 'gifts-for-him' the climb goes to
  // 'gifts', then to the root, and returns gifts followed by gifts-for-him.
  const found = findCategory(id);
  return found?.parentId ? [...categoryPath(found.parentId), found] : [];
}
