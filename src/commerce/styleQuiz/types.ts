export type Division = 'men' | 'women' | 'kids' | 'home';
export type KidsSubdivision = 'boys' | 'girls';

export interface StyleQuizDivisionKeys {
  rootCategoryDivision?: Division;
  /** Only for the division "kids". */
  kidsCategorySubdivision?: KidsSubdivision;
}

/** A filter made from the member's quiz answers. */
export interface RefinementData {
  id: string;
  title: string;
  /** The hits of all its values together. */
  count: number;
  values: string[];
}
