import { kebabCase } from 'es-toolkit/string/kebabCase';
import { DEPARTMENTS, type Department, type Shelf } from './lines';

export const groupId = (department: Department, group: string) => `${department.id}-${kebabCase(group)}`;

/** Boys and girls both have sweaters, so the children's shelves carry their group's name. */
export const shelfId = (department: Department, group: string, shelf: Shelf) =>
  `${department.id === 'kids' ? groupId(department, group) : department.id}-${kebabCase(shelf.name)}`;

/** Every line with the place where it is sold. */
export const placedLines = () =>
  Object.values(DEPARTMENTS).flatMap((department) =>
    Object.entries(department.groups).flatMap(([group, shelves]) =>
      shelves.flatMap((shelf) =>
        shelf.lines.map((line) => ({
          ...line,
          division: department.division,
          productClass: shelf.name,
          categoryId: shelfId(department, group, shelf),
        })),
      ),
    ),
  );

export type PlacedLine = ReturnType<typeof placedLines>[number];
